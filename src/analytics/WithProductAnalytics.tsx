import { type ComponentType, useContext } from 'react';
import { linkService } from '../platform/stand-ins/linkService';
import { quietly } from '../platform/quietly';
import { AnalyticsContext } from './AnalyticsContext';
import { AnalyticsService } from './AnalyticsService';
import type { EventTemplate } from './EventName';
import { nameEvent } from './nameEvent';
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
    const getDeclared = useContext(AnalyticsContext);
    const press = (...args: unknown[]) => {
      quietly(() => {
        const { source, destination, ...properties } = getDeclared();
        const event = nameEvent(template, source, destination);
        linkService.logEvent(event);
        if (!ignoreAnalytics) AnalyticsService.track(event, properties);
      });
      props.onPress?.(...args);
    };
    return <Component {...(props as unknown as Props)} onPress={press} />;
  }
  Tracked.displayName = Component.displayName ?? Component.name;
  return Tracked;
}
