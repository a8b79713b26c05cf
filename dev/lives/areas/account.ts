import { getDefaultChannel } from '../../../src/auth/AuthPreferences';
import { useGetAuthPreferences } from '../../../src/auth/useGetAuthPreferences';
import { getEmail, getIsAnonymousUser, getName, getPhone } from '../../../src/user/userSelectors';
import type { Area } from '../Area';
import { wish } from '../ledger';
import { goHome, open, press, state, type, wait } from '../phone/finger';
import { PASSWORD, SECOND_FACTOR_CODE } from '../signIn';
import { tell } from '../story';

export const account: Area = {
  gestures: {
    async changeDetails(chance) {
      if (getIsAnonymousUser(state())) return;
      const [name, phone] = [
        chance.pick(['Ana Souza', 'Ana Lima']),
        `512555${1000 + chance.below(9000)}`,
      ];
      await goHome();
      open('Account', { screen: 'EditAccount' });
      await type('Full name', name);
      await type('Phone number', phone);
      if (!(await press('Save'))) return;
      tell(`Changes to ${name}, ${phone}`);
      wish('customer', `${name}, ${phone}, ${getEmail(state())}`);
      await wait(chance.pick([100, 3000]));
    },
    async secondFactor() {
      if (getIsAnonymousUser(state())) return;
      await goHome();
      open('TwoFactorAuth');
      if (!(await press(/^(Send code|Turn off)$/))) return;
      tell('Switches the second factor on or off');
      if (!(await type('6-digit code', SECOND_FACTOR_CODE, 5000))) return;
      if (await press('Verify')) tell('Types the code');
      await wait(500);
    },
    /** A guest becomes a customer. */
    async register(chance) {
      if (!getIsAnonymousUser(state())) return;
      const email = `new${chance.below(1000)}@example.com`;
      await goHome();
      open('RegistrationActionSheetOrModal');
      if (!(await press('Sign up with email'))) return;
      await wait(300);
      await type('Full name', 'Nora New');
      await type('Email', email);
      await type('Password', PASSWORD);
      for (let tries = 0; tries < 3 && (await press('Create account')); tries++) {
        tell(`Registers as ${email}`);
        await wait(1000);
      }
    },
  },
  show: () => ({
    customer: [getName(state()), getPhone(state()), getEmail(state())].join(', '),
  }),
  useShown: () => {
    const { mfa } = useGetAuthPreferences().data ?? {};
    return { 'second factor': `${mfa?.status} ${mfa && getDefaultChannel(mfa.channels)?.value}` };
  },
};
