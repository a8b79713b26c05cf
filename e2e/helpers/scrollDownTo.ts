import type { Locator } from 'playwright-core';
import { until } from './until';

/** Scrolls a long list until it has drawn something, and at once to that: what it has drawn it may take away again. */
export const scrollDownTo = (list: Locator, target: Locator) =>
  until(list.page(), async () => {
    const isThere = await target.evaluateAll(([node]) => {
      node?.scrollIntoView({ block: 'center', inline: 'nearest' });
      return Boolean(node);
    });
    if (!isThere)
      await list.evaluate((node) => {
        const before = node.scrollTop;
        node.scrollTop += 400;
        if (node.scrollTop === before) node.scrollTop = 0;
      });
    return isThere;
  });
