import { PPO_PASSES } from '../state/actionTypes';

export interface PassBalance {
  balance: number;
  /** MM/dd/yyyy, when some of the passes lapse. */
  expiration?: string;
}
export type PpoPassesAction =
  | {
      type:
        | typeof PPO_PASSES.PPO_PASSES_BALANCE_REQUEST
        | typeof PPO_PASSES.PPO_PASSES_PACKS_REQUEST;
    }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS; payload: PassBalance }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_FAILURE; payload: { error: unknown } };

export const fetchDeliveryPassBalance = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_BALANCE_REQUEST,
});
export const fetchDeliveryPassPacks = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_PACKS_REQUEST,
});
