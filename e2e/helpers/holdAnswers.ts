import type { APIResponse, Page, Route } from 'playwright-core';
import type { RequestName } from '../../dev/backend/request';
import { findRoute } from '../../dev/backend/routes';
import { until } from './until';

const nameOf = (url: string) => findRoute(new URL(url).pathname, {}).name;

/**
 * The server answers these requests at once, and the line holds the answers back. They say what was true when they
 * were asked for, and the journey decides when they arrive: a delay at the server gives neither.
 */
export async function holdAnswers(page: Page, ...names: RequestName[]) {
  const held: { route: Route; response: APIResponse }[] = [];
  let isHolding = true;
  await page.route(
    (url) => names.includes(nameOf(url.href)),
    async (route) => {
      if (!isHolding) return route.fallback();
      const response = await route.fetch();
      if (isHolding) held.push({ route, response });
      else await route.fulfill({ response });
    },
  );
  const isHeld = (name: RequestName) =>
    held.some(({ response }) => response.ok() && nameOf(response.url()) === name);
  return {
    /** Ends when an answer of each name is on its way, and gives all that they say. Later ones pass. */
    async untilAllAreHeld() {
      await until(page, async () => names.every(isHeld)).catch(() => {
        throw new Error(`Never answered: ${names.filter((name) => !isHeld(name)).join()}`);
      });
      isHolding = false;
      return (await Promise.all(held.map(({ response }) => response.text()))).join('\n');
    },
    async letArrive() {
      for (const { route, response } of held) {
        await route.fulfill({ response });
        await (await route.request().response())?.finished();
      }
    },
  };
}
