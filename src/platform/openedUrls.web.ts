import type { onOpenedUrl as OnOpenedUrl } from './openedUrls';
import { linkService } from './stand-ins/linkService';

const forgetAddress = () => history.replaceState(history.state, '', '/');

/** A page is opened once, at its start address. Whoever listens first gets it; from then on the address is "/". */
export const onOpenedUrl: typeof OnOpenedUrl = (listener) => {
  const { href, pathname, search } = location;
  if (pathname !== '/') {
    forgetAddress();
    // An entry of the history below this one still has it, and the back button leads through there.
    addEventListener('popstate', forgetAddress, { capture: true, once: true });
    if (pathname === '/open') linkService.openAddress(href, search);
    else listener(href);
  }
  return () => {};
};
