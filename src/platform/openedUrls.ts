import { Linking } from 'react-native';
import { linkService } from './stand-ins/linkService';

const SERVICE_LINK = /^larko:\/\/+open\/?(?:\?([^#]*))?(?:#|$)/i;
let isStartHandedOver = false;

/** Addresses that the phone hands to the app. Whoever listens first also gets the one that started it. */
export function onOpenedUrl(listener: (url: string) => void) {
  const handOver = (url: string | null) => {
    if (!url) return;
    const serviceLink = SERVICE_LINK.exec(url);
    if (serviceLink) linkService.openAddress(url, serviceLink[1]);
    else listener(url);
  };
  if (!isStartHandedOver) Linking.getInitialURL().then(handOver, NOOP);
  isStartHandedOver = true;
  const subscription = Linking.addEventListener('url', ({ url }) => handOver(url));
  return () => subscription.remove();
}
