import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Suggestion } from '../records/catalogue';

const termsOf = (body: { suggestions: Suggestion[] }, kind: Suggestion['type']) =>
  body.suggestions.filter(({ type }) => type === kind).map(({ term }) => term);

test('a search goes to the top of six recent ones, and can be forgotten', async () => {
  startWorld({ customers: { 1001: { searches: { recent: 'abcdef'.split(''), popular: ['g'] } } } });
  const ana = await askingAs('ana');
  const forget = async (sent: object) =>
    (await ana('DELETE', ENDPOINT.AUTOCOMPLETE_DELETE_PERSONALIZED, sent)).body;
  for (const suggestion of ['C', 'x', ' '])
    await ana('POST', ENDPOINT.AUTOCOMPLETE_ENGAGEMENT, { fragment: '', suggestion });
  const left = await forget({ type: 'recent', suggestions: ['a', 'g'] });
  expect(termsOf(left, 'personalized_recent')).toEqual('xCbde'.split(''));
  expect(termsOf(left, 'personalized_popular')).toEqual(['g']);
  const none = await forget({ type: 'all' });
  expect(none.suggestions.map(({ type }: Suggestion) => type)).toEqual(Array(8).fill('standard'));
});

test.each([
  ['false', ['oat milk']],
  ['true', []],
])('a fragment is found in any letter case; standard_only %s', async (standardOnly, recent) => {
  startWorld();
  const ana = await askingAs('ana');
  const query = `?fragment=MIL&standard_only=${standardOnly}`;
  const { body } = await ana('GET', ENDPOINT.AUTOCOMPLETE_SUGGESTION + query);
  expect(termsOf(body, 'personalized_recent')).toEqual(recent);
  expect(termsOf(body, 'standard').slice(0, 2)).toEqual(['milk', 'whole milk']);
});
