import type { LoyaltyProgramRecord } from '../../../loyalty/LoyaltyProgramRecord';

export const getLoyaltyProgramByStoreId = (
  programs: LoyaltyProgramRecord[] | undefined,
  storeId: number | null | undefined,
) => programs?.find(({ store }) => store.id === storeId);
