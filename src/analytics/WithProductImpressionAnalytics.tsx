import { type ComponentType, type ReactNode, useContext } from 'react';
import type { ItemImpression } from '../components/lists/WithImpressions';
import { quietly } from '../platform/quietly';
import type { ProductRecord } from '../products/ProductRecord';
import { AnalyticsContext } from './AnalyticsContext';
import type { EventTemplate } from './EventName';
import { trackProductSeen } from './trackProductSeen';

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
      quietly(() => trackProductSeen(template, impression, getDeclared()));
    };
    return <Seen {...props} onItemImpression={report} />;
  }
  Tracked.displayName = `${Seen.displayName ?? Seen.name}WithProductAnalytics`;
  return Tracked;
}
