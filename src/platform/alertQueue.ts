import type { AlertRequest } from './alert';

interface OpenAlert extends AlertRequest {
  key: number;
}
let open: OpenAlert[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();
const change = (next: OpenAlert[]) => {
  open = next;
  for (const listener of listeners) listener();
};

/** For `AlertHost`. */
export const addAlert = (request: AlertRequest) =>
  change([...open, { ...request, key: ++lastKey }]);
export const removeAlert = (request: AlertRequest) =>
  change(open.filter((other) => other !== request));
/** Closes all that are open, each without an answer. */
export function dismissAlerts() {
  const dismissed = open;
  change([]);
  for (const { options } of dismissed) options.onDismiss?.();
}
export const getAlerts = () => open;
export function onAlerts(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
