import type { ComponentType } from 'react';
import type { EventTemplate } from './EventName';
import { useTrackProduct } from './useTrackProduct';
import type { Pressable } from './WithAnalyticsEvent';

/**
 * A control of a product whose press is tracked, then done. Source and destination, declared around it,
 * go into the event's name: `WithProductAnalytics(IconButton, PRODUCT_EVENTS.ADD)`.
 */
export function WithProductAnalytics<Props extends Pressable>(
  Component: ComponentType<Props>,
  template: EventTemplate,
) {
  function Tracked({
    ignoreAnalytics = false,
    ...props
  }: Props & {
    /** Only the service that knows which advertisement brought the customer hears of the press. */
    ignoreAnalytics?: boolean;
  }) {
    const track = useTrackProduct();
    const press = (...args: unknown[]) => {
      track(template, { ignoreAnalytics });
      props.onPress?.(...args);
    };
    return <Component {...(props as unknown as Props)} onPress={press} />;
  }
  Tracked.displayName = Component.displayName ?? Component.name;
  return Tracked;
}
