/** "$12.50", "-$3.00" or, in whole dollars, "$5". What is no number reads "$0.00". Amounts are dollars. */
export function currencyFormat(amount?: number | string | null, wholeDollars = false) {
  const dollars = Number(amount);
  if (!dollars || !Number.isFinite(dollars)) return '$0.00';
  const digits = Math.abs(dollars).toFixed(wholeDollars ? 0 : 2);
  // What is left of a sum like 0.1 + 0.2 - 0.3 has a sign, but is no money.
  return `${dollars < 0 && Number(digits) ? '-' : ''}$${digits}`;
}

/** Part of the kit, though no text uses it now. */
export const roundToNearestDollar = (cents?: number | null) => Math.round(Number(cents) / 100) || 0;
