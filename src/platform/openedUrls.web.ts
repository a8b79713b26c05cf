import { linkService } from './linkService';
import type { onOpenedUrl as OnOpenedUrl } from './openedUrls';

/** A page is opened once, at its start address. Whoever listens first gets it; from then on the address is "/". */
export const onOpenedUrl: typeof OnOpenedUrl = (listener) => {
  const { href, pathname, search } = location;
  if (pathname !== '/') {
    history.replaceState(history.state, '', '/');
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
