import type { Instant } from './records/people';

export const HOUR = 60 * 60_000;
export const DAY = 24 * HOUR;

/** So many milliseconds from now: '2026-03-05T17:05:00Z'. */
export const instantIn = (ms: number): Instant =>
  new Date(Date.now() + ms).toISOString().replace(/\.\d+/, '');
