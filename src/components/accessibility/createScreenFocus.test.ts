/*
 * Runs the focus rules of a screen without rendering: refs hold plain names, and the `place`
 * callback records which name would get the focus. The tests play presses, departures and returns,
 * then compare the last recorded name.
 */
import type { View } from 'react-native';
import { createScreenFocus } from './createScreenFocus';

const element = (name: string) => ({ current: name as unknown as View | null });
function openScreen() {
  const places: unknown[] = [];
  const focus = createScreenFocus((target) => places.push(target));
  // `focus` only starts a timer of 50 ms, so the timers must run before the place can be read.
  const come = () => {
    focus.focus();
    jest.runAllTimers();
    return places.at(-1);
  };
  return { ...focus, come };
}

test('a screen begins at its most important element, and comes back to what was pressed', () => {
  const [title, details, card] = [element('title'), element('details'), element('card')];
  const products = openScreen();
  products.setDefault(title, 0);
  products.setDefault(details, 100);
  expect(products.come()).toBe('details');

  products.setLast(card);
  products.leave();
  expect(products.come()).toBe('card');

  products.setLast(card);
  products.leave();
  // With its ref empty the pressed card no longer counts, and the defaults decide: details with
  // 100 before title with 0.
  card.current = null;
  expect(products.come()).toBe('details');
  products.remove(details);
  expect(products.come()).toBe('title');
});

test('what takes the place of a vanished element gets the focus, also on a return, and then no more', () => {
  const [title, pressed, next] = [element('title'), element('pressed'), element('next')];
  const { setDefault, setLast, focus, leave, come } = openScreen();
  setDefault(title, 0);
  setLast(pressed);
  leave();
  pressed.current = null;
  focus(next);
  jest.runAllTimers(); // nobody sees it: the screen is covered
  expect(come()).toBe('next');
  leave();
  expect(come()).toBe('title');
});

test('a press on another screen is no place to come back to', () => {
  const [home, tabs] = [openScreen(), openScreen()];
  home.setDefault(element('greeting'), 0);
  home.setLast(element('card'));
  // The last press is shared by all screens, so this one replaces the card's, and `home.leave`
  // finds nothing of its own.
  tabs.setLast(element('orders tab'));
  home.leave();
  expect(home.come()).toBe('greeting');
});
