import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ListHandle } from '../../../components/lists/FlatList';
import { WithImpressions } from '../../../components/lists/WithImpressions';
import { PageFlatList } from '../../../components/page/PageFlatList';
import { reach } from '../../../components/pager/paging';
import { cls } from '../../../components/theme/classes';
import { applyOpacity, COLORS } from '../../../components/theme/colors';
import { PDP_DATA_TYPES } from '../../../config/constants';
import { useGlide } from '../viewer/useGlide';
import { useImageHeight } from '../viewer/useImageHeight';

const List = WithImpressions(PageFlatList);
const ROW_KEYS = ['header', ...Object.values(PDP_DATA_TYPES), 'footer'] as const;
type RowKey = (typeof ROW_KEYS)[number];

interface ContentListProps {
  /** "header" is clear, and as high as the pictures that show through it. */
  rows: Partial<Record<RowKey, ReactNode>>;
  /** The pictures fill the page: the list makes way, and is out of reach. */
  expanded?: boolean;
  onRowSeen?: (key: RowKey) => void;
}

/** The frame of what scrolls over the pictures. */
export function ContentList({ rows, expanded = false, onRowSeen }: ContentListProps) {
  const { height } = useWindowDimensions();
  const imageHeight = useImageHeight();
  const slide = useGlide(['transform']);
  const list = useRef<ListHandle<RowKey>>(null);
  useEffect(() => {
    if (expanded) list.current?.scrollToOffset({ offset: 0 });
  }, [expanded]);

  const styleOf = (key: RowKey) =>
    key === 'header' ? { height: imageHeight } : [cls('bg-WHITE'), ROW_STYLES[key]];
  return (
    <Animated.View
      style={[cls('flx-i'), { transform: [{ translateY: expanded ? height : 0 }] }, slide]}
    >
      <View {...reach(!expanded)} style={cls('flx-i')}>
        <List
          ref={list}
          testID="product-details-content"
          data={ROW_KEYS}
          keyExtractor={(key) => key}
          renderItem={({ item }) => <View style={styleOf(item)}>{rows[item]}</View>}
          initialNumToRender={ROW_KEYS.length}
          contentContainerStyle={TO_THE_EDGES}
          onItemImpression={({ item }) => onRowSeen?.(item)}
        />
      </View>
    </Animated.View>
  );
}

/** The rows cover the pictures whole. What stands in them keeps to a column. */
const TO_THE_EDGES = { maxWidth: '100%' } as const;
const ROW_STYLES: Partial<Record<RowKey, ViewStyle>> = {
  DETAILS_CONTENT: { boxShadow: `0 0 8px ${applyOpacity(COLORS.BLACK, 8)}` },
  footer: { height: 56 },
};
