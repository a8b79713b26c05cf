import { DAY, instantAt } from '../../instant';

const DAY_IN_AUSTIN = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/Chicago' });

/** The late evening in Austin so many days from today, after the last delivery has come. */
export const eveningIn = (days: number) =>
  instantAt(Date.parse(`${DAY_IN_AUSTIN.format(Date.now())}T04:00:00Z`) + (days + 1) * DAY);
