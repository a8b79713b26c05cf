import { Text, type TextProps } from './Text';

/** Words in a text that lead to another screen. Those that lead to an address are a `WebLink`. */
export function TextLink({ onPress, ...props }: TextProps & { onPress: () => void }) {
  // A browser does this by itself only for links with an address.
  const onKeyDown = ({ key }: { key: string }) => key === 'Enter' && onPress();
  return <Text role="link" {...props} {...{ onKeyDown }} onPress={() => onPress()} />;
}
