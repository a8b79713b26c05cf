import { createContext, use, useEffect, useEffectEvent } from 'react';

export interface NamedToastAction {
  name: string;
  label: string;
  run: () => void;
}
export const OfferToastActionContext = createContext<(action?: NamedToastAction) => void>(NOOP);

/** A phone's screen reader takes a toast as one element: this offers it what a button inside the toast does. */
export function useToastAction(name: string, label: string, onAction: () => void) {
  const offer = use(OfferToastActionContext);
  const run = useEffectEvent(onAction);
  useEffect(() => {
    offer({ name, label, run: () => run() });
    return () => offer(undefined);
  }, [name, label, offer]);
}
