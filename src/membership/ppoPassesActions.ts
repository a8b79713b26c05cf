import { PPO_PASSES } from '../state/actionTypes';

export type PpoPassesAction =
  | {
      type:
        | typeof PPO_PASSES.PPO_PASSES_BALANCE_REQUEST
        | typeof PPO_PASSES.PPO_PASSES_PACKS_REQUEST;
    }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS; payload: { balance: number } }
  | { type: typeof PPO_PASSES.PPO_PASSES_BALANCE_FAILURE; payload: { error: unknown } };

export const fetchDeliveryPassPacks = (): PpoPassesAction => ({
  type: PPO_PASSES.PPO_PASSES_PACKS_REQUEST,
});
