import type * as phone from './accessibility';

let region: HTMLElement | undefined;
/** Screen readers say what changes in a live region; it must be there before the text. */
export const announce: typeof phone.announce = (text) => {
  if (!region) {
    region = document.body.appendChild(document.createElement('div'));
    region.setAttribute('aria-live', 'polite');
    region.style.cssText =
      'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  }
  region.textContent = '';
  setTimeout(() => (region!.textContent = text), 50); // the same text twice is no change
};
export const reportPress: typeof phone.reportPress = () => {};
