/** The text as a sentence, and after it when the coupon ends. */
export const appendExpiration = (text = '', expiry = '') =>
  `${text}${text.endsWith('.') ? '' : '.'} ${expiry}`;
