import { TIME_IN_MILLISECONDS } from '../config/constants';
import { deviceStorage } from '../platform/deviceStorage';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { storeReview } from '../platform/storeReview';

const LAST_PROMPT = 'APP_REVIEW:LAST_PROMPT_DATE';
const SHARE = 0.35;
const DAYS_BETWEEN = 60;

const getDaysSince = (stored: string | null) =>
  stored ? (Date.now() - Date.parse(JSON.parse(stored))) / TIME_IN_MILLISECONDS.DAY : Infinity;

/** After the best rating of an order, invites some customers to rate the app as well. Never fails. */
export async function promptForAppReview(rating: number, random = Math.random) {
  if (rating !== 5) return;
  try {
    if (!(await storeReview.isAvailable())) return;
    const days = getDaysSince(await deviceStorage.getItem(LAST_PROMPT));
    if (random() >= SHARE || days < DAYS_BETWEEN) return;
    await storeReview.request();
    await deviceStorage.setItem(LAST_PROMPT, JSON.stringify(new Date()));
  } catch (error) {
    const rejectionReason = (error as Error).message;
    crashReporter.notify(new Error('InAppReview Failure'), {
      'InAppReview Error': { rejectionReason },
    });
  }
}
