import { store } from '../../state/store';
import { getSession } from '../../user/authenticationSelectors';
import type { CartKey } from '../cartCache';
import type { CartRecord } from '../CartRecord';

/** What a change does to the cart that the changes before it leave. */
export type Effect = (cart: CartRecord) => CartRecord;

export interface BegunChange {
  /** Names the one line that it touches; without it, it touches all. */
  line?: string;
  effect: Effect;
  isUnderWay: boolean;
  /** Never rejects. */
  ended: Promise<unknown>;
}

/**
 * Changes of one cart that overlap. The screens show `before` with their effects laid over it in the order of the
 * gestures, so the effect of one can be taken out again without touching the others.
 */
export interface Burst {
  before: CartRecord;
  changes: BegunChange[];
  firstRead?: Promise<unknown>;
  /** Milliseconds from the end of the last change to the next read; absent when none is needed. */
  readAfter?: number;
  timer?: ReturnType<typeof setTimeout>;
}

/** The latest burst of each cart. */
export const bursts = new Map<string, Burst>();

/** The requests of a former session never end: its bursts must not be found again. */
export const burstName = (key: CartKey) => `${getSession(store.getState())} ${String(key)}`;

export const isUnderWay = (burst: Burst | undefined) =>
  !!burst?.changes.some((change) => change.isUnderWay);

export const isChanging = (key: CartKey) => isUnderWay(bursts.get(burstName(key)));

/** Resolves when no change of this cart is under way. */
export async function changesEnd(key: CartKey) {
  while (isChanging(key))
    await Promise.all(bursts.get(burstName(key))!.changes.map(({ ended }) => ended));
}

export const replay = ({ before }: Burst, changes: BegunChange[]) =>
  changes.reduce((cart, { effect }) => effect(cart), before);
