import type { Locator } from 'playwright-core';
import { tap } from './press';
import { DESKTOP, PHONE, TABLET } from './withApp';

/** How a customer works a control. */
export type Work = (target: Locator) => Promise<void>;

/** Walks on to a control with the Tab key, and works it. */
const byKey: Work = async (target) => {
  const { keyboard } = target.page();
  await target.waitFor();
  // It may be away for a while: suggestions take the place of the buttons beside a search field.
  const isAt = (place: 'focus' | 'before') =>
    target.evaluateAll(
      ([node], asked) =>
        asked === 'focus'
          ? node === document.activeElement
          : node?.compareDocumentPosition(document.activeElement!) ===
            Node.DOCUMENT_POSITION_FOLLOWING,
      place,
    );
  for (let steps = 0; !(await isAt('focus')); steps++) {
    if (steps === 100) throw new Error(`No way leads to ${target.toString()}`);
    await keyboard.press((await isAt('before')) ? 'Shift+Tab' : 'Tab');
  }
  const role = await target.getAttribute('role');
  const isField = await target.evaluate((node) => node instanceof HTMLInputElement);
  if (!isField) await keyboard.press(role === 'checkbox' ? 'Space' : 'Enter');
};

/** For journeys that must be possible in each of these ways. */
export const WAYS = [
  { way: 'on a phone', size: PHONE, work: tap },
  { way: 'on a tablet', size: TABLET, work: tap },
  { way: 'with a mouse', size: DESKTOP, work: tap },
  { way: 'by keyboard alone', size: DESKTOP, work: byKey },
];
