import type { TOAST_TYPES } from '../../config/constants';
import { TOAST } from '../../state/actionTypes';
import type { ToastProps } from '../../state/ToastProps';

export type ToastType = keyof typeof TOAST_TYPES;

export interface ToastPayload {
  /** False shows nothing, and takes back a toast with the same id. */
  visible: boolean;
  type: ToastType;
  /** What the component of its kind is given: `ToastProps` has them. */
  toastProps: {
    /** Lies on the tab bar from edge to edge. */
    isPpoUpgradeTest?: boolean;
    [name: string]: unknown;
  };
  /** Stays until it is pressed, closed or replaced, or has had its time and others wait. */
  actionable?: boolean;
  /** To a press on the screen in front: it shows over a sheet, too, where the others wait. */
  isAnswer?: boolean;
  /** Presses go through it, to what it covers. */
  isPassive?: boolean;
  /** A newer toast with the same id takes the place of this one. */
  toastId?: string;
  /** Without it a press hides the toast. */
  onPress?: () => void;
  /** Milliseconds; 6000 unless said otherwise. */
  toastDisplayTime?: number;
}
export type ToastAction =
  | { type: typeof TOAST.SHOW_TOAST; payload: ToastPayload }
  | {
      type: typeof TOAST.UPDATE_TOAST;
      /** A toast that shows from `shownAt` on, a hidden one that fades out, one that never showed, or an empty host. */
      payload:
        | (ToastPayload & { shownAt: number })
        | { visible: false; type?: ''; isDropped?: true };
    }
  | { type: typeof TOAST.QUEUE_TOAST; payload: ToastPayload[] };

interface Toast<Kind extends ToastType> extends Omit<
  ToastPayload,
  'visible' | 'type' | 'toastProps'
> {
  type: Kind;
  toastProps: ToastProps[Kind];
  visible?: boolean;
}
/** Shows a toast, or lets it wait for its turn. */
export const showToast = <Kind extends ToastType>(toast: Toast<Kind>): ToastAction => ({
  type: TOAST.SHOW_TOAST,
  payload: { visible: true, ...toast, toastProps: { ...toast.toastProps } },
});
/** Takes one back, whether it shows or still waits. */
export const takeToastBack = (type: ToastType, toastId: string): ToastAction => ({
  type: TOAST.SHOW_TOAST,
  payload: { type, toastId, visible: false, toastProps: {} },
});
/** Gives the place of a toast that never showed to the next one, at once. */
export const dropToast = (): ToastAction => ({
  type: TOAST.UPDATE_TOAST,
  payload: { visible: false, isDropped: true },
});
export const hideToast = (): ToastAction => ({
  type: TOAST.UPDATE_TOAST,
  payload: { visible: false },
});
