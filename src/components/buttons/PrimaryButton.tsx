import { useWindowDimensions, View } from 'react-native';
import { LoadingDots } from '../feedback/LoadingDots';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { type ActionButtonProps, BaseActionButton } from './BaseActionButton';
import { buttonLook } from './buttonLook';
import { usePressed } from './usePressed';

interface PrimaryButtonProps extends Omit<ActionButtonProps, 'children'> {
  text: string;
  /** One of `BUTTON_VARIANTS`. */
  type?: string;
  /** Shows dots in place of the text and takes no press, but looks enabled. */
  isInProgress?: boolean;
}

/** The call to action. `testID` names its text. */
export function PrimaryButton({
  text,
  type,
  disabled = false,
  isInProgress = false,
  compact = false,
  testID,
  style,
  onPressIn,
  onPressOut,
  ...props
}: PrimaryButtonProps) {
  // There it is narrower than the page, and stands in the middle. A phone held sideways is wide, too.
  const isWide = useWindowDimensions().width >= 600;
  const [isPressed, follow] = usePressed({ onPressIn, onPressOut });
  const look = buttonLook({
    type,
    disabled: disabled && !isInProgress,
    isPressed: isPressed && !isInProgress,
  });
  return (
    <BaseActionButton
      accessibilityLabel={text}
      {...props}
      {...follow}
      compact={compact}
      disabled={disabled || isInProgress}
      aria-busy={isInProgress}
      style={[look.box, isWide && !compact && cls('asc wp100'), style]}
    >
      {/* The text keeps its place under the dots, so that the button keeps its size. */}
      <Text
        testID={testID}
        style={[
          cls(compact ? 'f_bt2 tc ph3 pv2' : 'f_bt1 tc ph3 pv2'),
          cls(look.text),
          { flexShrink: 1 },
          isInProgress && cls('o-0'),
        ]}
      >
        {text}
      </Text>
      {isInProgress && (
        <View style={cls('absolute-fill jcc')}>
          <LoadingDots type={type} />
        </View>
      )}
    </BaseActionButton>
  );
}
