import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useIsWide } from '../../components/layout/useIsWide';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

interface FooterProps {
  onDoNotSub: () => void;
  onSelectBackup: () => void;
  selectBackupDisabled?: boolean;
  cancelText?: string;
  saveText?: string;
}

export function SubstitutionsActionSheetFooter({
  onDoNotSub,
  onSelectBackup,
  selectBackupDisabled = false,
  cancelText = TEXT.DO_NOT_SUB_BUTTON,
  saveText = TEXT.SELECT_BACKUP_BUTTON,
}: FooterProps) {
  const share = useIsWide() ? QUARTER : cls('flx-i');
  return (
    <View style={[cls('flx-row jcfe'), { gap: 8 }]}>
      <PrimaryButton
        type={BUTTON_VARIANTS.SECONDARY}
        text={cancelText}
        style={share}
        onPress={onDoNotSub}
      />
      <PrimaryButton
        text={saveText}
        disabled={selectBackupDisabled}
        style={share}
        onPress={onSelectBackup}
      />
    </View>
  );
}

const QUARTER = { width: '25%', minWidth: 176 } as const;
