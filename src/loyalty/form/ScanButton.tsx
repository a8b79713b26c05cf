import { IconButton } from '../../components/buttons/IconButton';
import { useOneShot } from '../../components/hooks/useOneShot';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';

interface ScanButtonProps {
  onPress: () => void;
  accessibilityLabel: string;
}

export const ScanButton = ({ onPress, accessibilityLabel }: ScanButtonProps) => (
  <IconButton
    iconName={ICONS.SCAN}
    iconColor="GREY_9"
    size={16}
    accessibilityLabel={accessibilityLabel}
    onPress={useOneShot(onPress)}
    style={cls('ph3 pv2')}
  />
);
