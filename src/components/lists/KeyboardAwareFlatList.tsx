import { FlatList, type FlatListProps } from './FlatList';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

interface KeyboardAwareFlatListProps<Item> extends FlatListProps<Item> {
  /** How far above the keyboard the focused field stays. */
  extraScrollHeight?: number;
}

/** Part of the kit, though no screen uses it now. */
export const KeyboardAwareFlatList = <Item,>({
  extraScrollHeight,
  ...props
}: KeyboardAwareFlatListProps<Item>) => (
  <FlatList
    {...props}
    renderScrollComponent={(scrollProps) => (
      <KeyboardAwareScrollView {...scrollProps} bottomOffset={extraScrollHeight} />
    )}
  />
);
