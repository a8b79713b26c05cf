import { useAndroidBackHandler } from '../useAndroidBackHandler';
import { HeaderIconButton, type HeaderIconButtonProps } from './HeaderButton';

interface LeaveButtonProps extends Partial<Omit<HeaderIconButtonProps, 'onPress'>> {
  /** Also what the back key does. False leaves the key to the system. */
  onPress?: () => unknown;
}

function LeaveButton({ onPress = NOOP, iconName = 'arrow_left', ...props }: LeaveButtonProps) {
  useAndroidBackHandler(onPress);
  return <HeaderIconButton {...props} iconName={iconName} onPress={() => void onPress()} />;
}
export const HeaderBackButton = (props: LeaveButtonProps) => (
  <LeaveButton accessibilityLabel="Back" {...props} />
);
export const HeaderCloseButton = (props: LeaveButtonProps) => (
  <LeaveButton accessibilityLabel="Close" iconName="close" {...props} />
);
