import type { Task } from 'redux-saga';
import { cancel, fork } from 'redux-saga/effects';
import { Platform } from '../../platform/Platform';
import { push, type PushNotificationPayload } from '../../platform/push';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { APP_LIFECYCLE, PUSH_NOTIFICATIONS } from '../../state/actionTypes';
import { safely, take } from '../../state/effects';
import { followEvents } from '../../state/followEvents';
import { receiveToken } from './registerDevice';
import { showNotification } from './showNotification';
import { traced } from './traced';

const { APP_START, APP_RESUME } = APP_LIFECYCLE;
const { PUSH_NOTIFICATIONS_INITIALIZE, PUSH_NOTIFICATIONS_LOGOUT } = PUSH_NOTIFICATIONS;

/** Follows what the phone says of pushes, until the customer signs out. */
export function* followPushes() {
  while (true) {
    yield* take(
      ...Platform(
        [APP_START, APP_RESUME, PUSH_NOTIFICATIONS_INITIALIZE],
        [PUSH_NOTIFICATIONS_INITIALIZE],
      ),
    );
    const following: Task = yield fork(safely, followEach);
    yield* take(PUSH_NOTIFICATIONS_LOGOUT);
    yield cancel(following);
  }
}

const onRegister = traced('register', push.onRegister, { isOnce: true });
const onError = traced<string>(
  'registrationError',
  // An error in a saga's channel would end all that listens here.
  (listener) => push.onRegistrationError(({ message }) => listener(message)),
  { isOnce: true },
);
const onNotification = traced('notification', push.onNotification);

function* followEach() {
  yield fork(followEvents<string>, onRegister, receiveToken);
  yield fork(followEvents<string>, onError, (message) => crashReporter.notify(new Error(message)));
  yield fork(followEvents<PushNotificationPayload>, onNotification, showNotification);
  // An iPhone is asked where its permission is checked.
  if (Platform(false, true)) void push.register();
}
