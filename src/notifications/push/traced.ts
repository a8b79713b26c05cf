import { crashReporter } from '../../platform/stand-ins/crashReporter';

type Listen<Event> = (listener: (event: Event) => void) => () => void;

/** Listens as `listen` does, for one event or for all, and leaves the steps of it for later reports. */
export const traced =
  <Event>(name: string, listen: Listen<Event>, { isOnce = false } = {}): Listen<Event> =>
  (listener) => {
    let isOver = false;
    const stop = listen((event) => {
      crashReporter.leaveBreadcrumb(`'${name}' event received`);
      if (isOnce) end();
      listener(event);
    });
    crashReporter.leaveBreadcrumb(`Subscribed to '${name}'`);
    const end = () => {
      if (isOver) return;
      isOver = true;
      stop();
      crashReporter.leaveBreadcrumb(`'${name}' event unsubscribe was called`);
    };
    return end;
  };
