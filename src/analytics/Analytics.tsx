import { type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { AnalyticsContext } from './AnalyticsContext';
import type { Checked } from './EventName';

/**
 * Declares properties once around a part of a screen, and every tracked control inside sends them:
 * `<Analytics location="welcome" action_sheet_name="signup">`. What lies further in wins.
 */
export const Analytics = <const Own extends Checked<Own>>({
  children,
  ...own
}: Own & { children?: ReactNode }) => (
  <AnalyticsScope getOwn={() => own}>{children}</AnalyticsScope>
);

/** Adds properties to the events from within, read when each is sent. */
export function AnalyticsScope({
  getOwn,
  children,
}: {
  getOwn: () => object;
  children?: ReactNode;
}) {
  const getOuter = useContext(AnalyticsContext);
  const latest = useRef(getOwn);
  useLayoutEffect(() => {
    latest.current = getOwn;
  });
  // One function for the scope's life: an effect that tracks does not run again when a property changes.
  const [getAll] = useState(() => () => ({ ...getOuter(), ...latest.current() }));
  return <AnalyticsContext value={getAll}>{children}</AnalyticsContext>;
}
