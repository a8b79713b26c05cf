import { useByClock } from '../components/hooks/useByClock';
import { TIME_IN_MILLISECONDS } from '../config/constants';

const { HOUR, MINUTE } = TIME_IN_MILLISECONDS;

/**
 * Another number every hour. The server names an order's day, and after midnight its "Tomorrow" is today. It is asked a
 * minute later: its clock may be behind the device's.
 */
export const useHour = () => useByClock(() => Math.floor((Date.now() - MINUTE) / HOUR));
