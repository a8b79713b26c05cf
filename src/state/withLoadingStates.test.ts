import { withLoadingStates } from './withLoadingStates';

const reducer = withLoadingStates<{ isBusy?: boolean; other: number }>(
  (state = { other: 1 }) => state,
  [
    {
      key: 'isBusy',
      enable: ['APP_START', 'APP_RESUME', 'WIPE_STATE'],
      disable: ['APP_PAUSE', 'WIPE_STATE'],
    },
  ],
);

test.each([
  ['raised', false, 'APP_RESUME', true],
  ['lowered', true, 'APP_PAUSE', false],
  ['low when an action does both', true, 'WIPE_STATE', false],
  ['low after a start, whatever raises it', true, 'APP_START', false],
  ['left alone by the rest', true, 'LOGOUT_STATE_CLEAR', true],
] as const)('a flag is %s', (_, isBusy, type, isBusyAfter) =>
  expect(reducer({ isBusy, other: 2 }, { type })).toEqual({ isBusy: isBusyAfter, other: 2 }),
);
