import { type KeyboardEvent, useLayoutEffect } from 'react';
import { type Role, StyleSheet, View } from 'react-native';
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

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };
/** The keys that a browser handles for its own controls only. A link of ours has no address, and is none to it. */
function pressByKey(event: KeyboardEvent<HTMLElement>, role: string) {
  const { key, currentTarget: node } = event;
  if (event.target !== node || !STATE_OF_ROLE[role as Role]) return;
  let pressed: HTMLElement | undefined;
  if (key === (role === 'link' ? 'Enter' : ' ')) pressed = node;
  else if (STEPS[key] && (role === 'tab' || role === 'radio')) {
    const group = node.closest('[role=tablist], [role=radiogroup]');
    const choices = [...(group?.querySelectorAll<HTMLElement>(`[role=${role}]`) ?? [])];
    pressed = choices[choices.indexOf(node) + STEPS[key]];
  }
  if (!pressed) return;
  event.preventDefault();
  pressed.focus({ preventScroll: role === 'tab' }); // the row of titles moves by itself
  pressed.click();
}

/** Disabled by word only: a button that a browser disables loses the focus for good. */
export const usePressSurface: typeof phone.usePressSurface = (surface) => {
  const { ref, role, selected, disabled, onLayout } = surface;
  useLayoutEffect(() => {
    const node = ref.current as unknown as HTMLElement;
    if (disabled) node.setAttribute('aria-disabled', 'true');
    else node.removeAttribute('aria-disabled');
  }, [ref, disabled]);
  const keys = { onKeyDown: (event: KeyboardEvent<HTMLElement>) => pressByKey(event, role) };
  const state = STATE_OF_ROLE[role] ?? 'aria-pressed';
  return {
    role: role === 'adjustable' ? 'button' : role,
    onLayout,
    ...(selected !== undefined && { [state]: selected }),
    ...(disabled && { onLongPress: null, onPressIn: null }),
    ...keys,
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
