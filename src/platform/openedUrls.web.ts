import { linkService } from './stand-ins/linkService';
import type { onOpenedUrl as OnOpenedUrl } from './openedUrls';

const forgetAddress = () => history.replaceState(history.state, '', '/');

/** A page is opened once, at its start address. Whoever listens first gets it; from then on the address is "/". */
export const onOpenedUrl: typeof OnOpenedUrl = (listener) => {
  const { href, pathname, search } = location;
  if (pathname !== '/') {
    forgetAddress();
    // An entry of the history below this one still has it, and the back button leads through there.
    addEventListener('popstate', forgetAddress, { capture: true, once: true });
    // "/open" is the deep-link service's: on phones it hands over what the link says.
    const said = {
      ...Object.fromEntries(new URLSearchParams(search)),
      '+clicked_branch_link': true,
    };
    if (pathname === '/open') linkService.open({ params: said, uri: href });
    else listener(href);
  }
  return () => {};
};
