import { useContext } from 'react';
import { quietly } from '../platform/quietly';
import { AnalyticsContext } from './AnalyticsContext';
import { AnalyticsService } from './AnalyticsService';
import type { Checked, EventName } from './EventName';

/** Tracks with all that is declared around the component that calls this hook. Properties given with the event win. */
export function useTrack() {
  const getDeclared = useContext(AnalyticsContext);
  return <const Own extends Checked<Own>>(event: EventName, own?: Own) =>
    quietly(() => AnalyticsService.track(event, { ...getDeclared(), ...own }));
}
