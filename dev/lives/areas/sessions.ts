import { expireTokens } from '../../backend/controls';
import type { Area } from '../Area';
import { theWorld } from '../ledger';
import { comeIn, goOut, GUEST, logIn, register } from '../signIn';
import { tell } from '../story';

export const sessions: Area = {
  gestures: {
    async changeCustomer(chance) {
      const newcomer = `new${chance.below(1000)}@example.com`;
      const next = chance.pick(['ana', 'ben', 'ida', GUEST, GUEST, newcomer]);
      tell(`Signs out, and ${next} comes`);
      await goOut();
      if (chance() < 0.3) {
        tell('Mistypes the password');
        await logIn('ana@example.com', 'basket2');
      }
      if (next === newcomer) await register(newcomer);
      await comeIn(next);
    },
    tokensExpire() {
      tell('An hour later, as the tokens see it');
      expireTokens(theWorld());
    },
  },
};
