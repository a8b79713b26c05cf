import { createContext } from 'react';

type Properties = Readonly<Record<string, unknown>>;
/** Gives what the screen declares around a control. It is put together when an event is sent, not while lists scroll. */
export const AnalyticsContext = createContext<() => Properties>(() => ({}));
AnalyticsContext.displayName = 'AnalyticsContext';
