import { useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { ICONS } from '../../components/icons/ICONS';
import { SHARE_OF_WINDOW } from '../../components/overlays/Modal';
import { VectorImage } from '../../components/pictures/VectorImage';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { AfterRegistration } from '../../navigation/routes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getLeadGenPromoDiscount, getName } from '../../user/userSelectors';
import { SheetColumn } from '../sign-in/SheetColumn';

interface SuccessScreenProps {
  registration: AfterRegistration;
  onConfirm: () => void;
}

export function SuccessScreen({ registration, onConfirm }: SuccessScreenProps) {
  const { isLeadGenPromo } = registration;
  const [firstName = ''] = useSelector(getName).split(' ');
  const credit = useSelector(getLeadGenPromoDiscount) ?? 0;
  const pictureWidth = usePictureWidth();
  return (
    <SheetColumn style={cls('aic')}>
      <View style={cls('br3 ovh')}>
        <VectorImage name={ICONS.REGISTRATION_ACTION_SHEET_HERO_IMAGE} size={pictureWidth} />
      </View>
      <Heading level={2} numberOfLines={2} style={cls('f_ft1 tc mt3')}>
        {format(TEXT.VIEW_REGISTRATION_ACTION_SHEET_SUCCESS_PAGE_TITLE, firstName)}
      </Heading>
      <Text style={cls('f_b1 GREY_6 tc mt2 mb3')}>
        {isLeadGenPromo
          ? format(TEXT.LEAD_GEN_PROMO_ACTION_SHEET_SUCCESS_PAGE_MESSAGE, credit)
          : TEXT.VIEW_REGISTRATION_ACTION_SHEET_SUCCESS_PAGE_MESSAGE}
      </Text>
      <PrimaryButton text={nameConfirmation(registration)} onPress={onConfirm} />
      {isLeadGenPromo && (
        <Text style={cls('f_b3 GREY_6 tc mt2')}>
          {TEXT.LEAD_GEN_PROMO_REGISTRATION_ACTION_SHEET_SUCCESS_PAGE_OFFER}
        </Text>
      )}
    </SheetColumn>
  );
}

/** The picture stays within the gutters, and in a low window it gives way to the button. */
function usePictureWidth() {
  const { width, height } = useWindowDimensions();
  const room = width * (isTablet ? SHARE_OF_WINDOW : 1) - 32;
  return Math.min(height < 500 ? 160 : 340, room);
}

function nameConfirmation(registration: AfterRegistration) {
  const { nextScreen, otherParams, isLeadGenPromo, isPPOUpgradeTestParam } = registration;
  if (!nextScreen || isLeadGenPromo || isPPOUpgradeTestParam)
    return TEXT.LEAD_GEN_PROMO_REGISTRATION_ACTION_SHEET_SUCCESS_PAGE_CONTINUE;
  const { gatedSuccessButtonText = nextScreen } = (otherParams ?? {}) as Record<string, string>;
  return format(TEXT.VIEW_REGISTRATION_ACTION_SHEET_SUCCESS_PAGE_CONTINUE, gatedSuccessButtonText);
}
