import type { Instant } from './records/people';

export const HOUR = 60 * 60_000;
export const DAY = 24 * HOUR;

/** '2026-03-05T17:05:00Z' */
export const instantAt = (time: number): Instant =>
  new Date(time).toISOString().replace(/\.\d+/, '');

/** So many milliseconds from now. */
export const instantIn = (ms: number) => instantAt(Date.now() + ms);
