import { TEXT } from '../text/TEXT';
import { showAlert } from './alert';
import type * as phone from './share';

/** Where a browser has no share sheet, or refuses it to the page, message and link go to the clipboard. */
export const share: typeof phone.share = async ({ title, message, url }) => {
  try {
    return await navigator.share({ title, text: message, url });
  } catch (error) {
    if ((error as Error).name === 'AbortError') return; // by the customer
  }
  const text = [message, url].filter(Boolean).join(' ');
  showAlert({
    title: (await copy(text)) ? TEXT.SHARE_COPIED : TEXT.SHARE_COPY_BY_HAND,
    message: text,
    buttons: [{ text: 'OK' }],
    options: { cancelable: true },
  });
};

/** A page may be refused the clipboard, and over plain http there is none. */
async function copy(text: string) {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}
