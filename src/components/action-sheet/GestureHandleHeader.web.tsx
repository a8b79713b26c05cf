import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { Pressable, View } from 'react-native';
import { useCombinedRefs } from '../accessibility/useCombinedRefs';
import { useSetDefaultAccessibilityFocusRef } from '../accessibility/useSetDefaultAccessibilityFocusRef';
import { cls } from '../theme/classes';

/** The grab bar. Mouse and finger go through it, to drag the sheet; keyboard and screen reader begin here and can press it. */
export function GestureHandleHeader({ ref }: { ref?: Ref<View> }) {
  const navigation = useNavigation();
  return (
    <Pressable
      ref={useCombinedRefs(useSetDefaultAccessibilityFocusRef(-1), ref)}
      role="button"
      aria-label="close"
      pointerEvents="none"
      onPress={() => navigation.goBack()}
      style={[cls('asc pa3 br4'), { outlineOffset: -6 }]}
    >
      <View style={[cls('br8 h1 bg-GREY_4'), { width: 48 }]} />
    </Pressable>
  );
}
