import type { MembershipPlanRecord } from '../MembershipPlanRecord';
import {
  cancelButtonTextOf,
  keepButtonTextOf,
  paragraphsAfter,
  paragraphsBefore,
  titleOf,
} from './cancellationTexts';
import { getMessageBoxText } from './getMessageBoxText';

const membership = { status: 'active', current_period_end: '2027-04-07T12:00:00' };
const trial = { ...membership, status: 'trialing', trial_end: '2027-01-09T12:00:00' };
const plan = { id: 'grocery_yearly', interval: 'year' };
const pass = { ...membership, plan };
const saying = (words: string[]) => words.map((word) => expect.stringContaining(word));

test.each([
  [
    'a pass',
    pass,
    ['$12.50 credit', 'Your Larko Plenara pass gives', 'on 04/07/2027 and ends your pass'],
    ['submitted and you', 'Your pass is active through'],
  ],
  [
    'a pass on trial',
    { ...trial, plan },
    ['$12.50 credit', 'Your Larko Plenara pass gives', 'effective immediately'],
    ['submitted and you', 'reactivate'],
  ],
  [
    'a trial',
    trial,
    ['$12.50 credit', 'Your trial gives', 'effective immediately'],
    ['submitted and you', 'reactivate'],
  ],
  [
    'a membership',
    membership,
    ['$12.50 credit', 'Your membership gives', 'on 04/07/2027 and ends your member'],
    ['submitted and you', 'Your membership is active through', 'reactivate'],
  ],
  [
    'what is refunded',
    { ...trial, plan, refundable: true },
    ['huge swell', 'we apologize', 'more openings soon'],
    ['full refund', '14 business days', 'reactivate'],
  ],
  [
    'a pass without an end',
    { plan },
    ['$12.50 credit', 'Your Larko Plenara pass gives'],
    ['submitted and you'],
  ],
])('whoever cancels %s is told what follows', (_, record, before, after) => {
  expect(paragraphsBefore(record, 12.5)).toEqual(saying(before));
  expect(paragraphsAfter(record)).toEqual(saying(after));
  expect(paragraphsBefore(record, 0).join()).not.toContain('credit');
});

const ASK = 'Mary are you sure you want to cancel?';
const ASK_TRIAL = 'Mary, are you sure you want to cancel your free trial?';
test.each([
  [{ ...pass, refundable: true }, ASK, 'Cancel Larko Plenara', 'Keep Larko Plenara'],
  [{ ...trial, plan }, ASK_TRIAL, 'Cancel Larko Plenara', 'Keep Larko Plenara'],
  [trial, ASK_TRIAL, 'Cancel Free Trial', 'Keep Membership'],
  [membership, ASK, 'Cancel Membership', 'Keep Membership'],
])('the title follows the trial, the buttons the pass: %j', (record, ...texts) => {
  expect([
    titleOf(record, 'Mary Ann Lee'),
    cancelButtonTextOf(record),
    keepButtonTextOf(record),
  ]).toEqual(texts);
});

const ending = { ...membership, cancel_at_period_end: true };
test.each<[Partial<MembershipPlanRecord>, boolean, string | undefined]>([
  [{ ...trial, plan }, true, 'Your Larko Plenara pass expires 04/07/2027'],
  [{ ...trial, plan }, false, 'You have a free trial until 01/09/2027'],
  [{ ...ending, plan }, false, 'Your annual membership expires 04/07/2027'],
  [
    { ...ending, plan: { id: 1, interval: 'month' } },
    false,
    'Your monthly membership expires 04/07/2027',
  ],
  [ending, false, undefined],
  [pass, false, undefined],
  [{ ...trial, trial_end: null }, false, undefined],
])('the notice of %j, with an ending pass %s: %s', (record, isPassEnding, text) => {
  expect(getMessageBoxText(record, isPassEnding)).toBe(text);
});
