import type { NewAddress } from './CustomerAddress';

export function getIsAddressInCalifornia(address: Partial<NewAddress> | undefined) {
  const zip = Number(address?.zip_code);
  return zip >= 90001 && zip <= 96162;
}
