import { useIsFocused, useScrollToTop } from '@react-navigation/native';

export type TabList = Parameters<typeof useScrollToTop>[0];
const NO_LIST = { current: null };

/** The press that brings a tab to the front leaves its list where it was; only the next one scrolls it. */
export function ToTopByTab({ list, isInView = true }: { list: TabList; isInView?: boolean }) {
  useScrollToTop(useIsFocused() && isInView ? list : NO_LIST);
  return null;
}
