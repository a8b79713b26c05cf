import type { Reducer, Store } from 'redux';
import { deviceStorage } from '../platform/deviceStorage';
import type { AppAction } from './AppAction';
import type { RootState } from './rootReducer';

const RESTORE = 'PERSISTED_STATE_RESTORE';
/** The slices that survive a restart. */
const STORED = ['groceryStore', 'user'] as const;
type Stored = Pick<RootState, (typeof STORED)[number]>;
const storedPartOf = (state: RootState) =>
  Object.fromEntries(STORED.map((slice) => [slice, state[slice]])) as unknown as Stored;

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

/** Fetches the stored state, and from then on writes each change at once: a reload may follow it. */
export async function restoreState(store: Store<RootState, AppAction>) {
  try {
    const stored = await deviceStorage.getItem('root');
    if (stored) store.dispatch({ type: RESTORE, payload: JSON.parse(stored) } as never);
  } catch {
    // An unreadable record counts as none.
  }
  let written = storedPartOf(store.getState());
  writeNow = () => {
    written = storedPartOf(store.getState());
    return deviceStorage.setItem('root', JSON.stringify(written));
  };
  store.subscribe(() => {
    const state = store.getState();
    if (STORED.some((slice) => state[slice] !== written[slice])) void writeNow();
  });
}
