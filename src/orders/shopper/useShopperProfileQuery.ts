import { useQuery } from '@tanstack/react-query';
import { gqlRequest } from '../../net/gqlRequest';
import { QUERIES } from '../../net/QUERIES';

export interface ShopperProfile {
  chosen_name?: string | null;
  /** The shopper has chosen a name. */
  chosen_name_entered?: boolean;
  last_name?: string | null;
}

const ShopperProfileDocument = `
  query shopperProfile($shopperId: Int) {
    shopperProfile(shopper_id: $shopperId) {
      data {
        chosen_name
        chosen_name_entered
        last_name
      }
    }
  }
`;

async function getShopperProfile(shopperId: number | null | undefined) {
  if (!shopperId) return null;
  const answer = await gqlRequest<{ shopperProfile?: { data?: ShopperProfile | null } | null }>(
    ShopperProfileDocument,
    { shopperId },
  );
  return answer?.shopperProfile?.data ?? null;
}

/** What a shopper says of their own name; null while an order has no shopper. */
export const useShopperProfileQuery = (shopperId: number | null | undefined) =>
  useQuery({
    queryKey: [QUERIES.SHOPPER_PROFILE, shopperId],
    queryFn: () => getShopperProfile(shopperId),
  });
