import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { store } from '../../state/store';
import { refreshFailure } from '../../user/authenticationActions';
import { AlertHost } from './AlertHost';
import { sagaYesNoAlert } from './alerts';

type Action = 'buttonClicked' | 'dismissed';
interface Dialog {
  title: string;
  tell: (action: Action, button?: number) => void;
}
/** Android's own dialogs: there is room for one, and none is shown while the app is in the background. */
const mockSystem = { isAway: false, open: undefined as Dialog | undefined };
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
    }),
    showAlert({ title }: Dialog, _: unknown, tell: Dialog['tell']) {
      if (mockSystem.isAway) return;
      mockSystem.open?.tell('dismissed');
      mockSystem.open = { title, tell };
    },
  },
}));
/** Closes it, too, as the system does after a press. */
const press = (button: number) =>
  act(async () => {
    const { open } = mockSystem;
    mockSystem.open = undefined;
    open!.tell('buttonClicked', button);
  });
const [YES, NO] = [-1, -2];
/** What each was answered, in the order in which they were asked. */
const answers: unknown[] = [];
const ask = (title: string) =>
  act(async () => {
    const place = answers.push('none yet') - 1;
    void sagaYesNoAlert({ title }).then((answer) => (answers[place] = answer));
  });
const listen = jest.spyOn(AppState, 'addEventListener');
const goTo = (state: AppStateStatus) =>
  act(async () => {
    mockSystem.isAway = state === 'background';
    AppState.currentState = state;
    for (const [, listener] of listen.mock.calls) listener(state);
  });

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  answers.length = 0;
  render(<AlertHost />);
});

test('on Android a question waits until the one before it has its answer', async () => {
  await ask('Retry the card?');
  await ask('Cancel the order?');
  expect([mockSystem.open?.title, ...answers]).toEqual(['Retry the card?', 'none yet', 'none yet']);
  await press(YES);
  expect([mockSystem.open?.title, ...answers]).toEqual(['Cancel the order?', true, 'none yet']);
  await press(NO);
  expect([mockSystem.open, ...answers]).toEqual([undefined, true, false]);
});

test('on Android a question is there on the return, be it new or taken away meanwhile', async () => {
  await goTo('background');
  await ask('Retry the card?');
  await goTo('active');
  expect(mockSystem.open?.title).toBe('Retry the card?');

  await goTo('background');
  mockSystem.open!.tell('dismissed');
  mockSystem.open = undefined;
  await goTo('active');
  await press(YES);
  expect(answers).toEqual([true]);
});

test('what waits when the server ends a session is asked of nobody else', async () => {
  await ask('Retry the card?');
  await ask('Cancel the order?');
  await act(async () => void store.dispatch(refreshFailure(new Error('Refused'))));
  expect(answers).toEqual([false, false]);
  await press(YES);
  expect([mockSystem.open, ...answers]).toEqual([undefined, false, false]);
});
