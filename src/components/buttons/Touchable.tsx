import { type ReactNode, type Ref, use, useEffect, useRef } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { announce, reportPress } from '../../platform/accessibility';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { withTap } from '../accessibility/onDoubleTap';
import { HitArea, type PressSurface, usePressSurface } from '../accessibility/pressSurface';
import { useCombinedRefs } from '../accessibility/useCombinedRefs';
import { useSetLastAccessibilityFocusRef } from '../accessibility/useSetLastAccessibilityFocusRef';
import { FormLock } from '../inputs/FormLock';
import { isStrayTap } from './isStrayTap';

export interface TouchableProps extends Omit<
  PressableProps,
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'aria-disabled'
  | 'disabled'
  | 'hitSlop'
  | 'role'
  | 'style'
> {
  ref?: Ref<View>;
  /** Only phones know "adjustable", which their screen readers step by a swipe; a browser gets a button. */
  role?: PressSurface['role'];
  /** Ignores presses, but stays where it is in the tab order. */
  disabled?: boolean;
  /** Chosen or not. What has no such state leaves it out. */
  selected?: boolean;
  /** How far beyond its edges it can be touched; by itself to 44 by 44 points. */
  hitSlop?: Insets;
  announceOnDisabledChange?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Everything that can be pressed. It shows no press by itself; `children` may be a function of `pressed`. */
export function Touchable({
  ref,
  role = 'button',
  disabled: isDisabled = false,
  selected,
  hitSlop,
  announceOnDisabledChange = false,
  onPress,
  onLayout,
  style,
  children,
  ...props
}: TouchableProps) {
  const disabled = use(FormLock) || isDisabled;
  const label = props['aria-label'] ?? props.accessibilityLabel;
  const [ownRef, pressAndRemember] = useSetLastAccessibilityFocusRef(onPress);
  const screen = use(AccessibilityContext);
  const surface = usePressSurface({ ref: ownRef, role, selected, disabled, hitSlop, onLayout });
  const press: typeof onPress = (event) => {
    if (isStrayTap(screen, event)) return;
    pressAndRemember(event);
    reportPress(ownRef.current);
    const details = { testID: props.testID, accessibilityLabel: label };
    crashReporter.leaveBreadcrumb('Touchable.onPress', details, 'user');
  };
  const content =
    disabled && children instanceof Function ? children({ pressed: false }) : children;
  const withHelpers = (shown: ReactNode) => (
    <>
      <HitArea hitSlop={hitSlop} />
      {shown}
      {announceOnDisabledChange && (
        <DisabledAnnouncer what={`${label ?? ''} ${role}`} disabled={disabled} />
      )}
    </>
  );

  return (
    <Pressable
      {...withTap(props)}
      {...surface}
      ref={useCombinedRefs(ownRef, ref)}
      onPress={disabled ? null : press}
      style={style}
    >
      {content instanceof Function ? (state) => withHelpers(content(state)) : withHelpers(content)}
    </Pressable>
  );
}

function DisabledAnnouncer({ what, disabled }: { what: string; disabled: boolean }) {
  const known = useRef(disabled);
  useEffect(() => {
    if (known.current !== disabled) announce(`${what} ${disabled ? 'disabled' : 'enabled'}`);
    known.current = disabled;
  }, [what, disabled]);
  return null;
}
