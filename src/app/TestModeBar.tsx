import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../components/buttons/Touchable';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { standBelowToasts } from '../components/toast/feet';

const RETURNS_AFTER = 30_000;

/** Warns for as long as the test mode is on. Dismissed, it comes back. */
export function TestModeBar() {
  const [isShown, setIsShown] = useState(true);
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => (isShown ? standBelowToasts(height) : undefined), [isShown, height]);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setIsShown(true), RETURNS_AFTER);
    return () => clearTimeout(timer);
  }, [isShown]);
  if (!isShown) return null;
  return (
    <View
      role="status"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[cls('bg-ORANGE ph2 flx-row jcsb aic'), { paddingBottom: bottom }]}
    >
      <Text style={cls('GREY_9 f_c1 pt1')}>Test mode active</Text>
      <Touchable onPress={() => setIsShown(false)}>
        <Text style={cls('GREY_9 f_c1 pt1 b')}>Dismiss</Text>
      </Touchable>
    </View>
  );
}
