import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type * as phone from './NestedList';

const SEPARATORS = { highlight: NOOP, unhighlight: NOOP, updateProps: NOOP };

/** A list inside a list mistakes its place here once the page is scrolled. So the browser is asked what is in view. */
export const NestedList: typeof phone.NestedList = (props) => {
  const { data, keyExtractor, renderItem, viewabilityConfig, onViewableItemsChanged } = props;
  const threshold = (viewabilityConfig?.itemVisiblePercentThreshold ?? 0) / 100;
  const rows = Array.from(data ?? [], (item, index) => ({
    item,
    index,
    key: keyExtractor?.(item, index) ?? String(index),
  }));

  const tell = useEffectEvent((areSeen: boolean[]) => {
    const seen = rows.filter(({ index }) => areSeen[index]);
    const viewableItems = seen.map((row) => ({ ...row, isViewable: true }));
    onViewableItemsChanged?.({ viewableItems, changed: viewableItems });
  });
  const box = useRef<View>(null);
  useEffect(() => {
    const cells = [...(box.current as unknown as Element).children];
    const areSeen: boolean[] = [];
    const observer = new IntersectionObserver(
      (entries) => {
        for (const { target, isIntersecting, intersectionRatio } of entries)
          areSeen[cells.indexOf(target)] = isIntersecting && intersectionRatio >= threshold;
        tell(areSeen);
      },
      { threshold },
    );
    for (const cell of cells) observer.observe(cell);
    return () => observer.disconnect();
  }, [data, threshold]);

  return (
    <View ref={box}>
      {rows.map(({ key, ...row }) => (
        <View key={key}>{renderItem?.({ ...row, separators: SEPARATORS })}</View>
      ))}
    </View>
  );
};
