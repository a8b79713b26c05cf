import type { Account } from '../world';

/** Those that have not expired. */
export const validCredits = ({ credits = [] }: Account) =>
  credits.filter(({ expiration }) => !expiration || Date.parse(expiration) > Date.now());
