import type { TipOption } from './tip/TipOption';

/** From this subtotal on, tips are shares of it. */
const PERCENT_THRESHOLD = 75;
const PERCENTS = [10, 15, 20];
const DOLLARS = [5, 10, 15];
const OTHER: TipOption = { percentage: 'Other', isCustomTip: true };

/** With "Not now": "Other", three suggestions, "Not now". Without: three suggestions, "Other". */
export function getCalculatedTipOptions(subTotal: number, addNotNowOption = false): TipOption[] {
  const share = (percent: number) => ({
    percentage: `${percent}%`,
    tipValue: Number(((subTotal * percent) / 100).toFixed(2)),
    isCustomTip: false,
  });
  const amount = (tipValue: number) => ({ tipValue, isCustomTip: false });
  const [steps, option] = subTotal >= PERCENT_THRESHOLD ? [PERCENTS, share] : [DOLLARS, amount];
  const suggestions = steps.map((step) => option(step));
  return addNotNowOption ? [OTHER, ...suggestions, option(0)] : [...suggestions, OTHER];
}
