import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { whileShown } from '../../components/screen/whileShown';

interface RestingRowProps {
  isResting: boolean;
  onHeight?: (height: number) => void;
  children: ReactNode;
}

/** A row that keeps its place while its content is not drawn. */
export function RestingRow({ isResting, onHeight, children }: RestingRowProps) {
  const [height, setHeight] = useState<number>();
  const keep = whileShown((layout) => {
    setHeight(layout.height);
    onHeight?.(layout.height);
  });
  return (
    <View style={isResting && { height }} onLayout={keep}>
      {!isResting && children}
    </View>
  );
}
