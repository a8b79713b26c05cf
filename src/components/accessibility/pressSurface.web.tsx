import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type * as phone from './pressSurface';

/** How a role names its chosen state: an attribute that the role does not know goes unheard. */
const STATE_OF_ROLE: Partial<Record<phone.PressSurface['role'], string>> = {
  checkbox: 'aria-checked',
  menuitem: 'aria-current',
  link: 'aria-current',
  option: 'aria-selected',
  radio: 'aria-checked',
  switch: 'aria-checked',
  tab: 'aria-selected',
};

/** Disabled by word only: a button that a browser disables loses the focus for good. */
export const usePressSurface: typeof phone.usePressSurface = (surface) => {
  const { ref, role, selected, disabled, onLayout } = surface;
  useLayoutEffect(() => {
    const node = ref.current as unknown as HTMLElement;
    if (disabled) node.setAttribute('aria-disabled', 'true');
    else node.removeAttribute('aria-disabled');
  }, [ref, disabled]);
  return {
    onLayout,
    ...(selected !== undefined && { [STATE_OF_ROLE[role] ?? 'aria-pressed']: selected }),
    ...(disabled && { onLongPress: null, onPressIn: null }),
  };
};

export const HitArea: typeof phone.HitArea = ({ hitSlop }) => (
  <View
    style={
      hitSlop
        ? {
            position: 'absolute',
            top: -(hitSlop.top ?? 0),
            bottom: -(hitSlop.bottom ?? 0),
            left: -(hitSlop.left ?? 0),
            right: -(hitSlop.right ?? 0),
          }
        : styles.atLeast44
    }
  />
);
const styles = StyleSheet.create({
  atLeast44: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: 'translate(-50%, -50%)',
  },
});
