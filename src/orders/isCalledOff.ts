import { ORDER_STATUS } from '../config/constants';

const CALLED_OFF: unknown[] = [
  ORDER_STATUS.CANCELLED,
  ORDER_STATUS.ABANDONED,
  ORDER_STATUS.RETURNED,
];

/** Cancelled, abandoned or returned: to the customer they are one thing. */
export const isCalledOff = ({ status }: { status?: string }) => CALLED_OFF.includes(status);
