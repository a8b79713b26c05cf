import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { asCustomer, changeToStore, requestsTo } from '../../test/asCustomer';
import { showScreens } from '../../test/showScreens';
import { wait } from '../../test/time';
import { tracked } from '../../test/tracked';
import { told } from '../platform/stand-ins/told';
import { AutoCompleteHeader } from './AutoCompleteHeader';
import { searchModals } from './routes';

let world: Awaited<ReturnType<typeof asCustomer>>;
const owner = { submit: jest.fn(), submitSuggestion: jest.fn(), onCancel: NOOP };

function Search() {
  const [text, setText] = useState('');
  return <AutoCompleteHeader {...owner} label="Search" query={text} textChanged={setText} />;
}
async function open() {
  jest.clearAllMocks();
  world = await asCustomer('ana@example.com');
  await showScreens({ SearchScreen: () => Search, ...searchModals });
  await inField('focus');
}
async function inField(event: string, text?: string) {
  fireEvent(screen.getByLabelText('Search'), event, text ?? { nativeEvent: {} });
  await wait(50);
}
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await wait(600);
  await wait(600);
}
const bodies = (key: 'ABANDONMENT' | 'ENGAGEMENT' | 'DELETE_PERSONALIZED') =>
  requestsTo(world, `AUTOCOMPLETE_${key}`).map(({ body }) => body);
const shownTerms = () =>
  screen
    .queryAllByLabelText(/^Suggested Search: /)
    .map(({ props }) => props.accessibilityLabel.split(': ')[1]);
const ownTerms = () => screen.queryAllByLabelText(/^Clear search term: /).length;

test('a text that is typed over is reported with the suggestions that were shown for it', async () => {
  await open();
  await inField('changeText', 's');
  const shown = shownTerms();
  await inField('changeText', 'salt & p');
  expect(shownTerms()).not.toEqual(shown);
  expect(requestsTo(world, 'AUTOCOMPLETE_SUGGESTION').map(({ query }) => query.fragment)).toEqual([
    '',
    's',
    'salt & p',
  ]);
  expect(bodies('ABANDONMENT')).toEqual([{ fragment: 's', suggestions: shown }]);
});

test('a suggestion counts as seen for the text that it was found for', async () => {
  told.analytics = [];
  await open();
  await inField('changeText', 'milk');
  await inField('changeText', 'whole m');
  const seen = tracked('Autocomplete Suggestion Viewed') as Record<string, string>[];
  expect(seen.length).toBeGreaterThan(2);
  for (const { input_term, search_suggestion, autocomplete_type } of seen) {
    expect(search_suggestion).toContain(input_term);
    expect(autocomplete_type).toBe(input_term ? 'fragment' : 'zkws');
  }
});

test('neither a late answer nor a failure takes the suggestions away', async () => {
  await open();
  world.faults.push({ match: 'AUTOCOMPLETE_SUGGESTION', delay_ms: 500 });
  await inField('changeText', 'b');
  await inField('changeText', 'milk');
  const shown = shownTerms();
  expect(shown).toContain('milk');
  expect(bodies('ABANDONMENT')).toEqual([{ fragment: 'b', suggestions: [] }]);
  await wait(1000);
  world.isDown = true;
  await inField('changeText', 'milk c');
  expect(shownTerms()).toEqual(shown);
});

test('blanks only close the list; another text is reported as typed, and searched', async () => {
  await open();
  await inField('changeText', '  ');
  await inField('submitEditing');
  expect([shownTerms(), owner.submit.mock.calls, bodies('ENGAGEMENT')]).toEqual([[], [], []]);

  await inField('focus');
  await inField('changeText', 'ice_cream');
  await inField('submitEditing');
  expect(owner.submit).toHaveBeenCalledTimes(1);
  expect(bodies('ABANDONMENT')).toMatchObject([{ fragment: 'ice_cream' }]);
  expect(bodies('ENGAGEMENT')).toEqual([{ fragment: 'ice_cream', suggestion: 'ice_cream' }]);
});

test('a picked suggestion comes with its place within its section', async () => {
  await open();
  const term = shownTerms()[7];
  fireEvent.press(screen.getAllByLabelText(/^Suggested Search: /)[7]!);
  await wait(50);
  expect(owner.submitSuggestion.mock.calls).toEqual([[{ type: 'personalized_popular', term }, 1]]);
  expect(bodies('ENGAGEMENT')).toEqual([{ fragment: '', suggestion: term }]);
  expect(shownTerms()).toEqual([]);
});

test('the history goes term by term, or whole after a yes, and the list stays open', async () => {
  await open();
  const [first] = shownTerms();
  await press(`Clear search term: ${first}`);
  await press('Clear all search history');
  await press('Cancel');
  expect(ownTerms()).toBe(7);

  await press('Clear all search history');
  await press('Clear all');
  expect(bodies('DELETE_PERSONALIZED')).toEqual([
    { type: 'recent', suggestions: [first], store_id: '1' },
    { type: 'all', store_id: '1' },
  ]);
  expect([ownTerms(), shownTerms().length]).toEqual([0, 8]);
  expect(screen.queryByText(/Recent|Clear all search history/)).toBeNull();

  await inField('blur');
  expect(shownTerms()).toEqual([]);
});

test('a term that is deleted under a text leaves the suggestions for that text', async () => {
  await open();
  await inField('changeText', 'mil');
  const [deleted, ...others] = shownTerms();
  await press(`Clear search term: ${deleted}`);
  expect(shownTerms()).toEqual(others);
});

test('of two deletes that overtake each other, neither term stays', async () => {
  await open();
  const [first, second, ...others] = shownTerms();
  world.faults.push({ match: 'AUTOCOMPLETE_DELETE_PERSONALIZED', delay_ms: 500 });
  fireEvent.press(screen.getByLabelText(`Clear search term: ${first}`));
  await press(`Clear search term: ${second}`);
  expect(shownTerms()).toEqual(others);
});

test('another store is asked for its own suggestions, and no text is abandoned by that', async () => {
  await open();
  await inField('changeText', 'mil');
  await changeToStore(2);
  await wait(500);
  expect(requestsTo(world, 'AUTOCOMPLETE_SUGGESTION').at(-1)?.query).toMatchObject({
    fragment: 'mil',
    store_id: '2',
  });
  expect(bodies('ABANDONMENT')).toEqual([]);
});
