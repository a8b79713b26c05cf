import { render } from '@testing-library/react-native';
import type { Patch } from '../dev/backend/layOver';
import type { World } from '../dev/backend/world';
import { seenPrompts } from '../dev/seenPrompts';
import { Root } from '../src/app/Root';
import { deviceStorage } from '../src/platform/deviceStorage';
import { store } from '../src/state/store';
import { login } from '../src/user/userActions';
import { startWorld } from './backEnd';
import './signOutAfterEach';
import { pass } from './time';

/**
 * The whole app with somebody of the demo world signed in, until the test ends. Returns the live world.
 * Offers, the store tooltip and new stores count as seen, unless it `hasPrompts`.
 */
export async function openApp(email: string, part?: Patch<World>, { hasPrompts = false } = {}) {
  const world = startWorld(part);
  render(<Root />);
  await pass(1);
  if (!hasPrompts) await deviceStorage.multiSet(Object.entries(seenPrompts()));
  store.dispatch(login({ email, password: 'basket1' }));
  await pass(2);
  return world;
}
