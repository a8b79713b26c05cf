import type { CustomerAddress } from '../addresses/CustomerAddress';
import type { ApiError } from '../net/callApi';

/** What "Zipcode Error Checked" says of an address that could not be saved. */
export function buildAddressFailAnalytics(
  address: Partial<CustomerAddress> = {},
  { status, body }: Pick<ApiError, 'status' | 'body'> = {},
) {
  const refused = (body as { errors?: { zip_code?: string[] } } | undefined)?.errors?.zip_code;
  return {
    zip_code_entered: address.zip_code,
    error_msg: refused?.[0] ?? `Service error: Status Code - ${status}`,
    city_name: address.city,
  };
}
