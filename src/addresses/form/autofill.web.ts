import type * as phone from './autofill';

const hint = (autoComplete: string) => ({ autoComplete }) as (typeof phone.AUTOFILL)['city'];

export const AUTOFILL: typeof phone.AUTOFILL = {
  street1: hint('address-line1'),
  street2: hint('address-line2'),
  city: hint('address-level2'),
  state: hint('address-level1'),
  zip_code: hint('postal-code'),
};
