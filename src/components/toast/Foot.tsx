import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { whileShown } from '../screen/whileShown';
import { useFoot } from './feet';

/** What reaches down to the lower edge of a screen, and no toast may cover. */
export function Foot(props: Omit<ViewProps, 'onLayout'>) {
  const [height, setHeight] = useState(0);
  useFoot(height);
  return <View {...props} onLayout={whileShown((layout) => setHeight(layout.height))} />;
}
