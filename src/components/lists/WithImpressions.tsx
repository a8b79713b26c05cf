import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentType,
  memo,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { ViewabilityConfig, ViewToken } from 'react-native';
import type { FlatListProps } from './FlatList';
import { ReportedHere, ReportedInRows } from './KeepImpressions';
import type { SectionListProps } from './SectionList';

export interface ItemImpression<Item, Section = undefined> {
  index: number;
  item: Item;
  section: Section;
  isViewable: true;
}
interface ImpressionProps<Item, Section = undefined> {
  /** Called once for each item, when enough of it is seen for the first time. */
  onItemImpression?: (impression: ItemImpression<Item, Section>) => void;
  preventAnalytics?: boolean;
}
type AnyFlatList = <Item>(props: FlatListProps<Item>) => ReactNode;
type AnySectionList = <Item, Section>(props: SectionListProps<Item, Section>) => ReactNode;

const HALF_SEEN: ViewabilityConfig = { itemVisiblePercentThreshold: 50 };

/** A list that tells which of its items were seen, while its screen is the one shown. */
export function WithImpressions(
  List: AnyFlatList,
  rule?: ViewabilityConfig,
): <Item>(props: FlatListProps<Item> & ImpressionProps<Item>) => ReactNode;
export function WithImpressions(
  List: AnySectionList,
  rule?: ViewabilityConfig,
): <Item, Section extends { key: string }>(
  props: SectionListProps<Item, Section> & ImpressionProps<Item, Section>,
) => ReactNode;
export function WithImpressions(
  List: unknown,
  rule = HALF_SEEN,
): (props: ImpressionProps<never, never>) => ReactNode {
  const Seen = List as ComponentType<
    Pick<FlatListProps<never>, 'viewabilityConfig' | 'onViewableItemsChanged'>
  >;
  // Whether its items may be reported changes in mid-scroll, and is nothing that the list draws.
  const Unmoved = memo(Seen);
  function Watched({
    onItemImpression,
    preventAnalytics = false,
    ...props
  }: ImpressionProps<never, never>) {
    const onViewableItemsChanged = useImpressions(onItemImpression, {
      isPaused: preventAnalytics,
    });
    const [inRows] = useState(() => new WeakMap<object, Set<string>>());
    return (
      <ReportedInRows value={inRows}>
        <Unmoved
          {...props}
          viewabilityConfig={rule}
          onViewableItemsChanged={onViewableItemsChanged}
        />
      </ReportedInRows>
    );
  }
  Watched.displayName = `${Seen.displayName ?? Seen.name}WithImpressions`;
  return Watched;
}

/** The `onViewableItemsChanged` of a list whose items are told as above. `partsOf` is for rows that hold several items. */
export function useImpressions<Item, Section = undefined>(
  onItemImpression: ImpressionProps<Item, Section>['onItemImpression'],
  { isPaused = false, partsOf = (row: ViewToken): ViewToken[] => [row] } = {},
) {
  const isFocused = useIsFocused();
  const visible = useRef<ViewToken[]>([]);
  const reported = useRef(use(ReportedHere) ?? new Set<string>());
  const report = useRef(NOOP);
  useLayoutEffect(() => {
    report.current = () => {
      if (isPaused || !isFocused) return;
      for (const token of visible.current.flatMap(partsOf)) {
        const key = keyOf(token);
        if (key === undefined || reported.current.has(key)) continue;
        reported.current.add(key);
        const { index, item, section } = token;
        onItemImpression?.({ index, item, section, isViewable: true } as ItemImpression<
          Item,
          Section
        >);
      }
    };
  });
  // What is on screen when reporting is allowed again, or when the screen comes to the front, counts as just seen.
  useEffect(() => {
    if (!isPaused && isFocused) report.current();
  }, [isPaused, isFocused]);

  // One function for the list's life: with another one lists stop in the browser.
  const [follow] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    visible.current = viewableItems;
    report.current();
  });
  return follow;
}

/** Items that only hold a place have keys that begin with "mock-"; headers of sections have no index. */
function keyOf({ key, index, section, isViewable }: ViewToken) {
  if (!isViewable || index === null || !key || String(key).startsWith('mock-')) return undefined;
  return section ? `${section.key}:${key}` : String(key);
}
