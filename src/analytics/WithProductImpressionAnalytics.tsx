import { type ComponentType, type ReactNode, useContext } from 'react';
import type { ItemImpression } from '../components/lists/WithImpressions';
import { quietly } from '../platform/quietly';
import type { ProductRecord } from '../products/ProductRecord';
import { AnalyticsContext } from './AnalyticsContext';
import { AnalyticsService } from './AnalyticsService';
import { buildBaseProductAnalytics } from './buildBaseProductAnalytics';
import { CriteoService } from './CriteoService';
import type { EventTemplate } from './EventName';
import { nameEvent } from './nameEvent';

interface Impressive {
  onItemImpression?: (impression: any) => void;
}

/** A list made by `WithImpressions` that also tells analytics, and advertisers, which products were seen. */
export function WithProductImpressionAnalytics<Props extends Impressive>(
  List: (props: Props) => ReactNode,
  template: EventTemplate,
): (props: Props) => ReactNode {
  const Seen = List as ComponentType<Impressive>;
  function Tracked(props: Props) {
    const getDeclared = useContext(AnalyticsContext);
    const report = (impression: ItemImpression<ProductRecord>) => {
      props.onItemImpression?.(impression);
      quietly(() => {
        const { index, item } = impression;
        const { source, ...declared } = getDeclared();
        AnalyticsService.track(nameEvent(template, source), {
          grid_index: index,
          ...declared,
          ...buildBaseProductAnalytics(item),
        });
        const { onViewBeacon } = item.beacons ?? {};
        if (onViewBeacon) CriteoService.sendBeacon(onViewBeacon);
      });
    };
    return <Seen {...props} onItemImpression={report} />;
  }
  Tracked.displayName = `${Seen.displayName ?? Seen.name}WithProductAnalytics`;
  return Tracked;
}
