import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { CHECKOUT_TYPE } from '../../../config/constants';
import { TEXT } from '../../../text/TEXT';
import { BackupMessageBox } from '../../backup-preference/BackupMessageBox';
import type { SubstitutionOption } from '../../SubstitutionOption';
import { type CheckoutSection, SectionRow } from './SectionRow';

export function CheckoutSubstitutionPreference({
  substitutionPreference: { text },
  onShow,
}: {
  substitutionPreference: SubstitutionOption;
  onShow: (section: CheckoutSection) => void;
}) {
  const title = TEXT.VIEW_CHECKOUT_SUBSTITUTION_PREFERENCE_LABEL;
  return (
    <>
      <SectionRow
        title={title}
        spoken={[title, text, TEXT.VIEW_CHECKOUT_SUBSTITUTION_PREFERENCE_EDIT_ARIA]}
        onPress={() => onShow(CHECKOUT_TYPE.SUBSTITUTION)}
      >
        <Text style={cls('f_b2 GREY_8')}>{text}</Text>
      </SectionRow>
      <BackupMessageBox style={cls('mh3')} />
    </>
  );
}
