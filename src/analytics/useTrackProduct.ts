/*
 * Returns a function that builds a product event from the declared properties, logs it, and tracks
 * it unless the options say otherwise.
 */
import { useContext } from 'react';
import { quietly } from '../platform/quietly';
import { linkService } from '../platform/stand-ins/linkService';
import { AnalyticsContext } from './AnalyticsContext';
import { AnalyticsService } from './AnalyticsService';
import type { EventTemplate } from './EventName';
import { nameEvent } from './nameEvent';

/** What `WithProductAnalytics` does, for a control of which only some presses count. */
export function useTrackProduct() {
  const getDeclared = useContext(AnalyticsContext);
  return (template: EventTemplate, options?: { ignoreAnalytics?: boolean }) =>
    quietly(() => {
      // Read at the press and not while rendering. Source and destination fill the name and are
      // kept out of the properties.
      const { source, destination, ...properties } = getDeclared();
      const event = nameEvent(template, source, destination);
      linkService.logEvent(event);
      if (!options?.ignoreAnalytics) AnalyticsService.track(event, properties);
    });
}
