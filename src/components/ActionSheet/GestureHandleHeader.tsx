import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { View } from 'react-native';
import { cls } from '../theme/classes';

/** The grab bar. Fingers drag it; only a screen reader can press it, which closes the sheet at once. */
export function GestureHandleHeader({ ref }: { ref?: Ref<View> }) {
  const navigation = useNavigation();
  return (
    <View
      ref={ref}
      accessible
      role="button"
      aria-label="close"
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={() => navigation.goBack()}
      style={cls('ass jcc aic pv3')}
    >
      <View style={[cls('br8 h1 bg-GREY_4'), { width: 48 }]} />
    </View>
  );
}
