import { useOneShot } from '../hooks/useOneShot';
import { cls } from '../theme/classes';
import { Touchable, type TouchableProps } from './Touchable';
import { withHaptic } from './withHaptic';

export interface ActionButtonProps extends TouchableProps {
  compact?: boolean;
  disableHaptics?: boolean;
}

/** The body of every action button: its size, its corners, and one press at a time. */
export function BaseActionButton({
  compact = false,
  disableHaptics = false,
  style,
  onPress,
  ...props
}: ActionButtonProps) {
  const press = useOneShot(disableHaptics ? onPress : withHaptic(onPress));
  return (
    <Touchable
      {...props}
      onPress={press}
      style={[cls('flx-row ass jcc aic br2'), compact ? SMALL : NORMAL, style]}
    />
  );
}

// In a row a button gives way before it runs out of the window.
const NORMAL = { flexShrink: 1, maxWidth: 500, minHeight: 48, overflow: 'hidden' } as const;
// Not clipped: in a browser that would cut off what it takes to be touched on 44 points.
const SMALL = { flexShrink: 1, minWidth: 110, minHeight: 40 };
