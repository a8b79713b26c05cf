import { TIME_IN_SECONDS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';

export interface ServerSavings {
  /** Dollars. */
  total_cost_savings: number;
  /** Seconds. */
  total_time_savings?: number;
}
export type SavingsHistory = ReturnType<typeof formatSavingsHistory>;

/** All that a customer has saved, in figures short enough for a tile. */
export const formatSavingsHistory = (savingsHistory: ServerSavings) => ({
  savingsHistory,
  formattedCostSavings: formatCost(savingsHistory.total_cost_savings),
  formattedTimeSavings: formatTime(savingsHistory.total_time_savings ?? 0),
  hours: Math.floor((savingsHistory.total_time_savings ?? 0) / TIME_IN_SECONDS.HOUR),
});

const grouped = (amount: number) => Math.floor(amount).toLocaleString();

function formatCost(amount: number) {
  if (typeof amount !== 'number') throw new Error('The savings history has no amount');
  const [whole = '0', cents = '00'] = amount.toFixed(2).split('.');
  if (amount >= 1e5) return { dollars: `${grouped(Number(whole) / 1000)}K`, cents: '00' };
  return { dollars: grouped(Number(whole)), cents };
}

const { HOUR, DAY, WEEK, MONTH, YEAR, MILLENNIUM } = TIME_IN_SECONDS;
/** A unit takes over where the next smaller one would need five digits. */
const UNITS = [
  { from: 1e4 * YEAR, length: MILLENNIUM, name: TEXT.YEARS, suffix: 'K' },
  { from: 1e4 * MONTH, length: YEAR, name: TEXT.YEARS },
  { from: 1e4 * WEEK, length: MONTH, name: TEXT.MONTHS },
  { from: 1e4 * DAY, length: WEEK, name: TEXT.WEEKS },
  { from: 1e4 * HOUR, length: DAY, name: TEXT.DAYS },
];

function formatTime(seconds: number) {
  const unit = UNITS.find(({ from }) => seconds >= from);
  return {
    amount: grouped(seconds / (unit?.length ?? HOUR)) + (unit?.suffix ?? ''),
    denomination: unit?.name ?? TEXT.HOURS_ABBREV,
    summaryDenomination: unit?.name ?? TEXT.HOURS,
  };
}
