import type { InputMask } from '../../components/inputs/masks';

/** The digits of a text, read as cents: "1250.00". */
function toDollars(text: string) {
  const cents = text.replace(/\D/g, '').replace(/^0+/, '').padStart(3, '0');
  return `${cents.slice(0, -2)}.${cents.slice(-2)}`;
}

/** Money as a till takes it: digits move in from the right, and nobody types a point. */
export const currencyMaskType: InputMask = {
  mask: (value) => `$${toDollars(value).replace(/\B(?=(\d{3})+\.)/g, ',')}`,
  unMask: toDollars,
};
