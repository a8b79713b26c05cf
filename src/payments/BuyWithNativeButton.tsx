import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { type ActionButtonProps, BaseActionButton } from '../components/buttons/BaseActionButton';
import { BackgroundOverlay } from '../components/buttons/TouchableBackgroundOverlay';
import { LoadingDots } from '../components/feedback/LoadingDots';
import { ICONS } from '../components/icons/ICONS';
import { VectorImage } from '../components/pictures/VectorImage';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { Platform } from '../platform/Platform';
import { TEXT } from '../text/TEXT';

interface BuyButtonProps extends Omit<ActionButtonProps, 'children'> {
  /** Shows dots in place of its face and takes no press, but looks enabled. */
  isInProgress?: boolean;
}

/** Stands in place of the call to action when the device's own payment is chosen. */
export const BuyWithNativeButton = (props: BuyButtonProps) =>
  Platform.OS === 'android' ? (
    <BuyWithGoogleButton {...props} />
  ) : (
    <BuyWithAppleButton {...props} />
  );

const BuyWithAppleButton = (props: BuyButtonProps) => (
  <BlackButton accessibilityLabel={TEXT.APPLE_PAY_BUTTON_ARIA_LABEL} disableHaptics {...props}>
    <Text style={cls('f_c1 WHITE tc ph3 pv2')}>{TEXT.APPLE_PAY_BUTTON_ARIA_LABEL}</Text>
  </BlackButton>
);

const BuyWithGoogleButton = (props: BuyButtonProps) => (
  <BlackButton accessibilityLabel={TEXT.GOOGLE_PAY_BUTTON_ARIA_LABEL} {...props}>
    <VectorImage name={ICONS.GOOGLE_PAY_BUTTON} size={110} />
  </BlackButton>
);

function BlackButton({
  children,
  style,
  disabled,
  isInProgress = false,
  ...props
}: BuyButtonProps & { children: ReactNode }) {
  const isWide = useWindowDimensions().width >= 600; // as the button that it stands for
  return (
    <BaseActionButton
      {...props}
      disabled={disabled || isInProgress}
      aria-busy={isInProgress}
      style={[
        cls('bg-BLACK'),
        isWide && cls('asc wp100'),
        disabled && !isInProgress && cls('o-40'),
        style,
      ]}
    >
      {({ pressed }) => (
        <>
          <BackgroundOverlay isPressed={pressed} style={cls('bg-WHITE')} />
          {isInProgress ? <LoadingDots /> : children}
        </>
      )}
    </BaseActionButton>
  );
}
