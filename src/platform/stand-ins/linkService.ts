import { harmless } from '../quietly';
import { tell } from './told';

/** What the deep-link service hands over when one of its links was opened. */
export interface OpenedLink {
  error?: string | null;
  params?: Record<string, unknown>;
  uri?: string;
}
type Receiver = (link: OpenedLink) => void;

let receiver: Receiver | undefined;
/** Opened while nobody listened: the link that opened the app, or one before the sign-in. */
let waiting: OpenedLink[] = [];

/** Stands in for the deep-link service. `open` is a customer who presses one of its links. */
export const linkService = {
  subscribe: (next: Receiver) => {
    receiver = next;
    waiting.forEach(next);
    waiting = [];
    return () => {
      if (receiver === next) receiver = undefined;
    };
  },
  ...harmless({
    /** Forgets the customer. */
    logout: () => tell('linkService', 'logout'),
    logEvent: (name: string) => tell('linkService', 'logEvent', name),
  }),
  open: (link: OpenedLink) => {
    if (receiver) receiver(link);
    else waiting.push(link);
  },
  /** The service's links are "/open?…" in browsers and "larko://open?…" on phones: the query is what they say. */
  openAddress: (uri: string, query = '') => {
    const said = Object.fromEntries(new URLSearchParams(query));
    linkService.open({ params: { ...said, '+clicked_branch_link': true }, uri });
  },
};
