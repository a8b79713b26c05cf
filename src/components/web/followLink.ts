import { NavigationService } from '../../navigation/NavigationService';
import { addressKind } from '../../platform/addressKind';
import { openAddress } from '../../platform/openAddress';

/** A web page opens in the app, a telephone number or a mailbox outside it, and anything else not at all. */
export function followLink(address: string) {
  const kind = addressKind(address);
  if (kind === 'page') NavigationService.push('LarkoWebView', { sourceURL: address });
  else if (kind === 'contact') void openAddress(address);
}
