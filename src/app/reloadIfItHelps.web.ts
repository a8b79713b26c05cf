import { httpClient } from '../platform/httpClient';
import type * as phone from './reloadIfItHelps';

/** While a release reaches one server after the other, each new page could be of the old one again. */
function isJustReloaded() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' && performance.now() < 30_000;
}

/**
 * A release removes the files of the one before it, and only a new page knows the new names. Only a
 * new page, too, asks again for a file that came with the wrong content. Never without a line.
 */
export const reloadIfItHelps: typeof phone.reloadIfItHelps = async (isRetry) => {
  const ownScript = document.querySelector('script[defer]')!.getAttribute('src')!;
  const { response, text } = await httpClient(location.href, { cache: 'no-store' });
  const isOutdated = !text.includes(ownScript) && !isJustReloaded();
  if (response.ok && (isOutdated || isRetry)) location.reload();
};
