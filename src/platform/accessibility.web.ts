import type * as phone from './accessibility';

const SAID_AFTER_MS = 5000;

let region: HTMLElement | undefined;
let emptying: ReturnType<typeof setTimeout> | undefined;
/** Screen readers say what changes in a live region; it must be there before the text. */
export const announce: typeof phone.announce = (text) => {
  if (!region) {
    region = document.body.appendChild(document.createElement('div'));
    region.setAttribute('aria-live', 'polite');
    region.style.cssText =
      'position:absolute;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  }
  region.textContent = '';
  setTimeout(() => (region!.textContent = text), 50); // the same text twice is no change
  // Else whoever reads through a later screen finds it there.
  clearTimeout(emptying);
  emptying = setTimeout(() => (region!.textContent = ''), SAID_AFTER_MS);
};

/** Moves the focus, also to what no Tab key reaches, but never away from a field. */
export const moveFocus: typeof phone.moveFocus = (view) => {
  const node = view as unknown as HTMLElement | null;
  if (!node || document.activeElement?.matches('input, textarea, select')) return;
  if (node.tabIndex < 0) node.tabIndex = -1;
  node.focus({ preventScroll: true });
};
export const onAnnouncementEnd: typeof phone.onAnnouncementEnd = () => NOOP;
export const reportPress: typeof phone.reportPress = () => {};
/** A browser never tells. */
export const useIsScreenReaderOn: typeof phone.useIsScreenReaderOn = () => false;
