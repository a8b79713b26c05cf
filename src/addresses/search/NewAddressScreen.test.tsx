import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startWorld } from '../../../test/backEnd';
import '../../../test/signOutAfterEach';
import { pass, wait } from '../../../test/time';
import { Root } from '../../app/Root';
import { store } from '../../state/store';
import { continueAsGuest } from '../../user/userActions';

const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Search for address'), text);
const shown = () => screen.queryAllByText(/Elm|Congress|Brazos/).map((row) => row.props.children);

test('addresses are looked up once nobody types, and an answer for an older text is ignored', async () => {
  const world = startWorld();
  const lookedUp = () =>
    world.requests.flatMap(({ path, query }) => (/autocomplete/.test(path) ? query.input : []));
  render(<Root />);
  await wait(1000);
  act(() => void store.dispatch(continueAsGuest()));
  await pass(5);

  type('12 e');
  await wait(1000);
  for (const text of ['12 el', '12 elm', '12 elm&key=']) {
    type(text);
    await wait(400);
  }
  expect(lookedUp()).toEqual([]);
  await wait(200);
  expect(lookedUp()).toEqual(['12 elm&key=']);
  const elms = ['12 Elm Street', '12 Elm Avenue', '12 Elm Court'];
  expect(shown()).toEqual(elms);

  world.faults.push({ match: '/outside/maps/api/place/autocomplete/json', delay_ms: 2000 });
  type('500 Congress');
  await wait(600);
  expect(screen.getByText('Searching...')).toBeTruthy();
  expect(screen.queryByText("Don't see your address?")).toBeNull();
  type('12 elm street');
  await wait(600);
  expect(lookedUp()).toHaveLength(3);
  await wait(3000);
  expect(shown()).toEqual(elms);

  world.faults.push({ match: '/outside/maps/api/place/autocomplete/json', status: 500 });
  type('12 elm court');
  await wait(600);
  expect(shown()).toEqual(elms);
  expect(screen.queryByText('Searching...')).toBeNull();

  type('12 e');
  expect(shown()).toEqual([]);
});
