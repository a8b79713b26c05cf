import type { GestureResponderEvent } from 'react-native';
import { addressKind } from '../../platform/addressKind';
import { Text, type TextProps } from '../text/Text';
import { followLink } from './followLink';

interface WebLinkProps extends TextProps {
  address: string;
}

/** Words in a text that lead to a web page, which opens in the app, or to a telephone number or a mailbox. */
export function WebLink({ address, onPress, ...props }: WebLinkProps) {
  if (!addressKind(address)) return <Text>{props.children}</Text>;
  const press = (event: GestureResponderEvent) => {
    event.preventDefault(); // a browser would leave the app
    onPress?.(event);
    followLink(address);
  };
  // With an address it is a real link in a browser: reached by Tab, opened in a new tab, copied.
  return <Text role="link" {...props} {...{ href: address }} onPress={press} />;
}
