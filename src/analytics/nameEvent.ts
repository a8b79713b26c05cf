import { format } from '../text/format';
import type { EventName, EventTemplate } from './EventName';

/** `nameEvent(PRODUCT_EVENTS.ADD, 'Search', 'Cart')` is "Search Product Added To Cart". */
export const nameEvent = (template: EventTemplate, ...values: unknown[]) =>
  format(template, ...(values as string[])) as EventName;
