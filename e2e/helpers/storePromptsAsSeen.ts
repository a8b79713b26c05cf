import type { BrowserContext } from 'playwright-core';
import { seenPrompts } from '../../dev/seenPrompts';

/** Offers, the store tooltip and new stores count as seen, also after a sign-out has emptied the storage. */
export const storePromptsAsSeen = (tabs: Pick<BrowserContext, 'addInitScript'>) =>
  tabs.addInitScript((seen) => {
    // oxlint-disable-next-line typescript/unbound-method -- called on its storage below
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      return getItem.call(this, key) ?? seen[key] ?? null;
    };
  }, seenPrompts());
