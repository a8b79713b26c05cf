import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Svg } from '../../components/pictures/Svg';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { store } from '../../state/store';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getLeadGenPromoDiscount } from '../../user/userSelectors';
import { LegalLinks } from '../sign-in/LegalLinks';
import { OrSectionBreak } from '../sign-in/OrSectionBreak';
import { OtherWay } from '../sign-in/OtherWay';
import { explainSocialFailure } from '../sign-in/reopenAfterFailure';
import { SheetColumn } from '../sign-in/SheetColumn';
import { SSOButtons } from '../sign-in/SSOButtons';
import type { AuthSource } from '../ssoActions';

interface LandingPageProps {
  isLeadGenPromo?: boolean;
  onRegistrationSuccess: (authSource: AuthSource) => void;
  goToRegister: () => void;
  goToLogin: () => void;
}

/** The ways to an account, for somebody who shops without one. */
export function LandingPage({
  isLeadGenPromo,
  onRegistrationSuccess,
  goToRegister,
  goToLogin,
}: LandingPageProps) {
  const credit = useSelector(getLeadGenPromoDiscount) ?? 0;
  return (
    <SheetColumn style={[cls('pt2'), { gap: 12 }]}>
      <View style={cls('aic')}>
        {isLeadGenPromo ? (
          <Svg name="piggy_bank" color="PURPLE" size={{ width: 72, height: 72 }} />
        ) : (
          <Svg name="name_and_logo" size={{ width: 127, height: 42 }} />
        )}
      </View>
      <Heading level={2} style={cls('tc mb2')}>
        {isLeadGenPromo
          ? format(TEXT.LEAD_GEN_PROMO_SUBTITLE, credit)
          : TEXT.VIEW_REGISTRATION_ACTION_SHEET_LANDING_PAGE_SUBTITLE}
      </Heading>
      <PrimaryButton text={TEXT.VIEW_REGISTRATION_SIGN_UP_BUTTON} onPress={goToRegister} />
      <OrSectionBreak />
      <SSOButtons
        isSignUp
        order={['apple', 'gplus', 'facebook']}
        onPress={(continueWith) =>
          store.dispatch(
            continueWith({ onRegistrationSuccess, goToLogin, onFailure: explainSocialFailure }),
          )
        }
      />
      {!isLeadGenPromo && (
        <OtherWay
          question={TEXT.VIEW_REGISTRATION_LOG_IN_TEXT}
          answer={TEXT.VIEW_REGISTRATION_LOG_IN_BUTTON}
          onPress={goToLogin}
        />
      )}
      <LegalLinks />
    </SheetColumn>
  );
}
