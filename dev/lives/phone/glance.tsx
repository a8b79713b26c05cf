import { NavigationService } from '../../../src/navigation/NavigationService';
import type { Area, Shown } from '../Area';
import { AREAS } from '../areas';
import { goHome, run, wait } from './finger';

const seen = new Map<Area, Shown>();
function Eye({ area, useShown }: { area: Area; useShown: () => Shown }) {
  seen.set(area, useShown());
  return null;
}

/** One screen that reads what many others read. */
export const Glance = () =>
  AREAS.map(
    (area, index) => area.useShown && <Eye key={index} area={area} useShown={area.useShown} />,
  );

/** What screens show that read the query cache, after a moment. */
export async function glance(): Promise<Shown> {
  seen.clear();
  run(() => NavigationService.push('Glance' as 'OrderHelp'));
  await wait(1000);
  await goHome();
  return Object.assign({}, ...seen.values());
}
