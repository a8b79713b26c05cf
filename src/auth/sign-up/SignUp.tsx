import { Analytics } from '../../analytics/Analytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { WithAnalyticsEvent } from '../../analytics/WithAnalyticsEvent';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { NavigationService } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import { continueAsGuest } from '../../user/userActions';
import { LegalLinks } from '../sign-in/LegalLinks';
import { OrSectionBreak } from '../sign-in/OrSectionBreak';
import { reopenAfterFailure } from '../sign-in/reopenAfterFailure';
import { SheetColumn } from '../sign-in/SheetColumn';
import { SSOButtons } from '../sign-in/SSOButtons';

const TrackedButton = WithAnalyticsEvent(PrimaryButton, 'Action Sheet Button Clicked');
const onFailure = reopenAfterFailure(() => NavigationService.push('SignUp'));

/** The ways to begin without an account. `goBack` closes the sheet around them. */
export function SignUp({ goBack = async () => {} }: { goBack?: () => Promise<void> }) {
  useComponentTrace('SignUpActionSheetOrModal');
  const afterSheet = async (choice: () => void) => {
    await goBack();
    choice();
  };
  return (
    <Analytics location="welcome" action_sheet_name="signup">
      <SheetColumn style={{ gap: 12 }}>
        <TrackedButton
          text={TEXT.VIEW_REGISTRATION_SIGN_UP_BUTTON}
          analytics={{ content: 'cont_sign_up' }}
          onPress={() => void afterSheet(() => NavigationService.push('Registration'))}
        />
        <SSOButtons
          isSignUp
          onPress={(continueWith) =>
            void afterSheet(() => store.dispatch(continueWith({ onFailure })))
          }
        />
        <OrSectionBreak />
        <TrackedButton
          text={TEXT.VIEW_REGISTRATION_CONTINUE_AS_GUEST}
          type={BUTTON_VARIANTS.SECONDARY}
          analytics={{ content: 'cont_guest' }}
          onPress={() => void afterSheet(() => store.dispatch(continueAsGuest()))}
        />
        <LegalLinks />
      </SheetColumn>
    </Analytics>
  );
}
