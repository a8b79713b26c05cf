import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type * as phone from './StartCutText';

/** Browsers cut a text at its end only: here its last lines show, behind dots. */
export const StartCutText: typeof phone.StartCutText = ({ maxLines, children, style }) => {
  const [height, setHeight] = useState(0);
  const { lineHeight = 0 } = StyleSheet.flatten(style) ?? {};
  const room = maxLines * lineHeight;
  return (
    <View style={cls('flx-i flx-row')}>
      {height > room && <Text style={style}>…</Text>}
      <View style={[cls('flx-i jcfe ovh'), { maxHeight: room }]}>
        <Text
          style={style}
          onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
        >
          {children}
        </Text>
      </View>
    </View>
  );
};
