import { APP_LIFECYCLE, TOAST } from '../../state/actionTypes';
import type { AppAction } from '../../state/AppAction';
import type { ToastPayload, ToastType } from './toastActions';

export interface ToastState extends Omit<ToastPayload, 'type'> {
  /** The kind of the toast that holds the host, shown or fading out; empty when none does. */
  type: ToastType | '';
  shownAt: number;
  /** Who waits, oldest first. */
  toastQueue: ToastPayload[];
}
const NO_TOAST = {
  visible: false,
  type: '',
  toastProps: {},
  actionable: false,
  isAnswer: false,
  isPassive: false,
  toastId: undefined,
  onPress: undefined,
  toastDisplayTime: undefined,
  shownAt: 0,
} as const;
const initialState: ToastState = { ...NO_TOAST, toastQueue: [] };

export function toastReducer(state = initialState, action: AppAction): ToastState {
  switch (action.type) {
    case TOAST.QUEUE_TOAST:
      return { ...state, toastQueue: action.payload };
    case TOAST.UPDATE_TOAST:
      return 'type' in action.payload
        ? { ...NO_TOAST, ...action.payload, toastQueue: state.toastQueue }
        : { ...state, visible: false, onPress: undefined };
    case APP_LIFECYCLE.APP_START:
    case APP_LIFECYCLE.APP_RESUME:
      return initialState;
    default:
      return state;
  }
}
