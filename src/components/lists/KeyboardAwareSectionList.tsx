import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { SectionList, type SectionListProps } from './SectionList';

interface KeyboardAwareSectionListProps<Item, Section> extends SectionListProps<Item, Section> {
  /** How far above the keyboard the focused field stays. */
  extraScrollHeight?: number;
}

export const KeyboardAwareSectionList = <Item, Section>({
  extraScrollHeight,
  ...props
}: KeyboardAwareSectionListProps<Item, Section>) => (
  <SectionList
    {...props}
    renderScrollComponent={(scrollProps) => (
      <KeyboardAwareScrollView {...scrollProps} bottomOffset={extraScrollHeight} />
    )}
  />
);
