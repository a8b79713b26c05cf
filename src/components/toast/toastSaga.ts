import { actionChannel, delay, fork, take as takeFrom } from 'redux-saga/effects';
import { TOAST } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { put, safely, select, take, takeLatest } from '../../state/effects';
import type { RootState } from '../../state/rootReducer';
import { mayShow } from './mayShow';
import { hideToast, type ToastPayload } from './toastActions';
import { getToastState } from './toastSelectors';

const DISPLAY_TIME = 6000;
const GAP = 500;

const isAnyWaiting = (state: RootState) =>
  getToastState(state).toastQueue.some(({ visible }) => visible);

export function* toastSaga() {
  yield fork(admitInTurn);
  // Only the latest update has a timer: a replaced toast starts its time again.
  yield* takeLatest(TOAST.UPDATE_TOAST, toastDisplayTimer);
}

const show = (toast: ToastPayload) =>
  put({ type: TOAST.UPDATE_TOAST, payload: { ...toast, shownAt: Date.now() } });
const queue = (toasts: ToastPayload[]) => put({ type: TOAST.QUEUE_TOAST, payload: toasts });

/** One action can raise several toasts at once: each must find the one before it shown or queued. */
function* admitInTurn(): Generator<unknown, never, any> {
  const requests = yield actionChannel(TOAST.SHOW_TOAST);
  while (true) yield* safely(toastController, yield takeFrom(requests));
}

function* toastController({ payload: toast }: ActionOf<typeof TOAST.SHOW_TOAST>) {
  const { type, toastId, toastQueue } = yield* select(getToastState);
  const isSame = (other: { toastId?: string }) =>
    Boolean(toast.toastId) && other.toastId === toast.toastId;

  // What is taken back keeps its words while it fades.
  if (!toast.visible && isSame({ toastId })) return yield* put(hideToast());

  const place = toastQueue.findIndex(isSame);
  if ((isSame({ toastId }) || (!type && place < 0)) && mayShow(toast)) return yield* show(toast);
  yield* queue(
    place < 0
      ? [...toastQueue, toast]
      : toastQueue.map((other, n) => (n === place ? toast : other)),
  );
}

function* toastDisplayTimer({ payload }: ActionOf<typeof TOAST.UPDATE_TOAST>) {
  if (payload.visible) {
    yield delay(payload.toastDisplayTime ?? DISPLAY_TIME);
    // One that wants an answer has no end of its own. It stays as long as nobody waits.
    while (payload.actionable && !(yield* select(isAnyWaiting))) yield* take(TOAST.QUEUE_TOAST);
    return yield* put(hideToast());
  }
  if (payload.type === '') return;

  if (!('isDropped' in payload)) yield delay(GAP);
  // Those that a sheet keeps waiting are asked again when it has gone, as after every change of the screen.
  const { toastQueue } = yield* select(getToastState);
  const next = toastQueue.find(mayShow);
  if (!next) return yield* put({ type: TOAST.UPDATE_TOAST, payload: { visible: false, type: '' } });
  yield* queue(toastQueue.filter((toast) => toast !== next));
  yield* show(next);
}
