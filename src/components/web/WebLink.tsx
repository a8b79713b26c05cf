import type { GestureResponderEvent } from 'react-native';
import { NavigationService } from '../../navigation/NavigationService';
import { addressKind } from '../../platform/addressKind';
import { openAddress } from '../../platform/openAddress';
import { Text, type TextProps } from '../text/Text';

interface WebLinkProps extends TextProps {
  address: string;
}

/** Words in a text that lead to a web page, which opens in the app, or to a telephone number or a mailbox. */
export function WebLink({ address, onPress, ...props }: WebLinkProps) {
  const kind = addressKind(address);
  if (!kind) return <Text>{props.children}</Text>;
  const press = (event: GestureResponderEvent) => {
    event.preventDefault(); // a browser would leave the app
    onPress?.(event);
    if (kind === 'page') NavigationService.push('LarkoWebView', { sourceURL: address });
    else void openAddress(address);
  };
  // With an address it is a real link in a browser: reached by Tab, opened in a new tab, copied.
  return <Text role="link" {...props} {...{ href: address }} onPress={press} />;
}
