import type { CustomerAddress } from './CustomerAddress';

/** Tells a saved address from one that was typed or found. */
export const isCustomerAddress = (
  address: Partial<CustomerAddress> | null | undefined,
): address is CustomerAddress => Boolean(address?.id);
