import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { View } from 'react-native';
import { onDoubleTap } from '../accessibility/onDoubleTap';
import { useCombinedRefs } from '../accessibility/useCombinedRefs';
import { useSetDefaultAccessibilityFocusRef } from '../accessibility/useSetDefaultAccessibilityFocusRef';
import { cls } from '../theme/classes';

/** The grab bar. Fingers drag it; a screen reader begins here and can press it, which closes the sheet at once. */
export function GestureHandleHeader({ ref }: { ref?: Ref<View> }) {
  const navigation = useNavigation();
  return (
    <View
      ref={useCombinedRefs(useSetDefaultAccessibilityFocusRef(-1), ref)}
      accessible
      role="button"
      aria-label="close"
      {...onDoubleTap(() => navigation.goBack())}
      style={cls('ass jcc aic pv3')}
    >
      <View style={[cls('br8 h1 bg-GREY_4'), { width: 48 }]} />
    </View>
  );
}
