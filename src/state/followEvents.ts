import { buffers, eventChannel } from 'redux-saga';
import { fork, take } from 'redux-saga/effects';
import { safely } from './effects';

/** Runs a worker for each event, until it is cancelled. Each gets a task of its own: one that waits holds up nobody. */
export function* followEvents<Event extends object | string>(
  subscribe: (listener: (event: Event) => void) => () => void,
  worker: (event: Event) => unknown,
) {
  const events = eventChannel<Event>(subscribe, buffers.expanding());
  try {
    while (true) {
      const event: Event = yield take(events);
      yield fork(() => safely(worker, event));
    }
  } finally {
    events.close();
  }
}
