import { TEXT } from '../../text/TEXT';
import type { RatingTag } from '../OrderRecord';

export type RatingReason = RatingTag;
export type RatingReasons = Record<string, RatingReason>;
/** Whether a reason is chosen, by its id, in the order in which they were first pressed. */
export type ReasonSelection = ReadonlyMap<string, boolean>;

const table = (texts: Record<string, string>): RatingReasons =>
  Object.fromEntries(
    Object.entries(texts).map(([id, display_text]) => [id, { display_text, id, type: 'shopper' }]),
  );

const FiveStarReasons = table({
  good_communication: TEXT.GOOD_COMMUNICATOR,
  attention_to_detail: TEXT.ATTENTION_TO_DETAIL,
  exceptional_shopper: TEXT.EXCEPTIONAL_SHOPPER,
  good_substitutions: TEXT.GOOD_SUBS,
});
const OtherReasons = table({
  too_little_communication: TEXT.TOO_LITTLE_COMMUNICATION,
  late_delivery: TEXT.LATE_DELIVERY,
  item_issue: TEXT.ITEM_ISSUE,
  poor_attention_to_detail: TEXT.POOR_ATTENTION_TO_DETAIL,
  poor_substitution_choices: TEXT.POOR_SUBSTITUION_CHOICES,
  other: TEXT.OTHER,
});
const HEADERS = [
  TEXT.ONE_STAR_HEADER,
  TEXT.TWO_STAR_HEADER,
  TEXT.THREE_STAR_HEADER,
  TEXT.FOUR_STAR_HEADER,
];

export const reasonsFor = (stars: number) => (stars === 5 ? FiveStarReasons : OtherReasons);
export const headerFor = (stars: number) => HEADERS[stars - 1];

/** One selection serves both tables, so that a slip on the stars loses nothing. Only what is in view counts. */
export const chosenReasons = (selection: ReasonSelection, stars: number) =>
  [...selection].flatMap(([id, isChosen]) => (isChosen && reasonsFor(stars)[id]) || []);
