import type { Reducer, Store } from 'redux';
import { deviceStorage } from '../platform/deviceStorage';
import type { AppAction } from './AppAction';
import type { RootState } from './rootReducer';

const RESTORE = 'PERSISTED_STATE_RESTORE';
/** The slices that survive a restart. */
const STORED = ['user', 'groceryStore', 'paymentMethods'] as const;
type Stored = Pick<RootState, (typeof STORED)[number]>;

/** A guest's secret has no place in this storage: the secure one keeps it. */
const textOf = ({ user, groceryStore, paymentMethods }: RootState) =>
  JSON.stringify({ user: { ...user, secret: undefined }, groceryStore, paymentMethods });

/** Stored fields are laid over the initial ones, so that a field added since then has its value. */
export const withRestore =
  (reducer: Reducer<RootState, AppAction>): Reducer<RootState, AppAction> =>
  (state, action) => {
    if ((action.type as string) !== RESTORE || !state) return reducer(state, action);
    const { payload } = action as unknown as { payload: Partial<Stored> };
    const restored = STORED.map((slice) => [slice, { ...state[slice], ...payload[slice] }]);
    return { ...state, ...Object.fromEntries(restored) };
  };

let writeNow = async () => {};
export const writePersistedState = () => writeNow();

let restoring = Promise.resolve();
/** Resolves when the state of the last run is back. */
export const whenRestored = () => restoring;

/** Fetches the stored state, and from then on writes each change at once: a reload may follow it. */
export const restoreState = (store: Store<RootState, AppAction>) => (restoring = restore(store));

async function restore(store: Store<RootState, AppAction>) {
  let written: string | null = null;
  try {
    written = await deviceStorage.getItem('root');
    if (written) store.dispatch({ type: RESTORE, payload: JSON.parse(written) } as never);
  } catch {
    // An unreadable record counts as none.
  }
  writeNow = () => {
    written = textOf(store.getState());
    return deviceStorage.setItem('root', written);
  };
  let last = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    const isSame = STORED.every((slice) => state[slice] === last[slice]);
    last = state;
    // Where it cannot be written, the state counts until the app ends.
    if (!isSame && textOf(state) !== written) writeNow().catch(() => {});
  });
}
