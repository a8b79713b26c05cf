import type { TextInputProps } from 'react-native';

type Hints = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/** What a phone fills in by itself: Android reads the first of the two names, iOS the second. */
export const AUTOFILL: Record<'street1' | 'street2' | 'city' | 'state' | 'zip_code', Hints> = {
  street1: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  street2: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
  zip_code: { autoComplete: 'postal-code', textContentType: 'postalCode' },
};
