/*
 * Checks how a sheet and a modal close inside a real stack navigator, since closing means taking a
 * route away as well as moving the card. `openCard` pushes the card's route above Home and returns
 * its handle; the tests then close it by handle, gesture or press and read the route names left in
 * the navigator. The waits matter, because they place each step before, during or after the card's
 * movement.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, createRef, type ReactNode, type Ref } from 'react';
import { wait } from '../../../test/time';
import { navigatorRef } from '../../navigation/NavigationService';
import { Modal } from '../overlays/Modal';
import { ActionSheetTransition } from '../screen/transitions';
import { Text } from '../text/Text';
import { ActionSheet } from './ActionSheet';
import type { ActionSheetHandle } from './ActionSheetHandle';

const Stack = createStackNavigator();
type Card = ComponentType<{
  ref: Ref<ActionSheetHandle>;
  openFull: boolean;
  onDismiss?: () => void;
  children: ReactNode;
}>;
const getRoutes = () => navigatorRef.getRootState()!.routes.map(({ name }) => name);

function openCard(Card: Card, onDismiss?: () => void) {
  const card = createRef<ActionSheetHandle>();
  const Terms = () => (
    <Card ref={card} openFull onDismiss={onDismiss}>
      <Text>No refunds</Text>
    </Card>
  );
  render(
    <NavigationContainer ref={navigatorRef}>
      <Stack.Navigator screenOptions={{ ...ActionSheetTransition, headerShown: false }}>
        <Stack.Screen name="Home" component={Text} />
        <Stack.Screen name="Terms" component={Terms} />
        <Stack.Screen name="Account" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Pushed only after the first render, since the navigator must be mounted to take the action;
  // `act` then lets the card fill its ref before it is read.
  act(() => navigatorRef.dispatch(StackActions.push('Terms')));
  return card.current!;
}

describe.each([
  { kind: 'sheet', Card: ActionSheet as Card },
  { kind: 'modal', Card: Modal as Card },
])('a closing $kind', ({ Card }) => {
  test.each([
    { opened: 'half open', after: 100 },
    { opened: 'open', after: 400 },
  ])(
    'that is $opened takes its own route away, then answers everybody who waits',
    async ({ after }) => {
      const card = openCard(Card);
      await wait(after);
      const answers: string[][] = [];
      // Notes the routes at the very moment of the answer, which shows that the card's route had
      // gone by then.
      const close = () => void card.close().then(() => answers.push(getRoutes()));
      act(close);
      // A second call during the first must be answered too, hence two entries in the end.
      act(close);
      // Account now lies on top, so simply going back would remove the wrong route; Terms has to
      // be taken out from beneath it.
      act(() => navigatorRef.dispatch(StackActions.push('Account')));
      await wait(200);
      expect(answers).toEqual([]);
      await wait(200);
      expect(answers).toEqual([
        ['Home', 'Account'],
        ['Home', 'Account'],
      ]);
    },
  );

  test("is closed by the screen reader's gesture", async () => {
    openCard(Card);
    await wait(400);
    fireEvent(screen.getByText('No refunds'), 'accessibilityEscape');
    await wait(400);
    expect(getRoutes()).toEqual(['Home']);
  });

  test('answers as well when its route is taken away under it', async () => {
    const card = openCard(Card);
    await wait(400);
    const onClose = jest.fn();
    act(() => void card.close().then(onClose));
    // Replaces all routes while the card is still closing; the promise must resolve even so, and
    // only once.
    act(() => navigatorRef.resetRoot({ index: 0, routes: [{ name: 'Account' }] }));
    await wait(0);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(getRoutes()).toEqual(['Account']);
  });
});

test("an iPhone's screen reader closes a sheet by a double tap on its grab bar", async () => {
  openCard(ActionSheet as Card);
  await wait(400);
  fireEvent(screen.getByLabelText('close'), 'accessibilityTap');
  // No wait before this check: the grab bar goes back at once instead of moving the sheet away
  // first.
  expect(getRoutes()).toEqual(['Home']);
});

test('a modal that was dismissed says so once it has gone', async () => {
  const routes: string[][] = [];
  // Records the routes when `onDismiss` runs; Home alone means that it came after the removal.
  openCard(Modal as Card, () => routes.push(getRoutes()));
  await wait(400);
  fireEvent.press(screen.getByLabelText('close'));
  await wait(400);
  expect(routes).toEqual([['Home']]);
});
