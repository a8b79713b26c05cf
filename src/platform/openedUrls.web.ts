import type { onOpenedUrl as OnOpenedUrl } from './openedUrls';

/** A page is opened once, at its start address. Whoever listens first gets it; from then on the address is "/". */
export const onOpenedUrl: typeof OnOpenedUrl = (listener) => {
  const { href, pathname } = location;
  if (pathname !== '/') {
    history.replaceState(history.state, '', '/');
    listener(href);
  }
  return () => {};
};
