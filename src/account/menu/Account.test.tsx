import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { COLORS } from '../../components/theme/colors';
import { JS_BUILD_VERSION_ID } from '../../config/constants';
import type { MembershipPlanRecord } from '../../membership/MembershipPlanRecord';
import type { PassBalance } from '../../membership/ppoPassesActions';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { codeUpdate } from '../../platform/stand-ins/codeUpdate';
import { MEMBERSHIP, PPO_PASSES, USER } from '../../state/actionTypes';
import { store } from '../../state/store';
import { describeVersion } from './describeVersion';

async function openAccount() {
  await openApp('ana@example.com');
  act(() => NavigationService.push('Account'));
  await pass(1);
}

const inDays = (days: number) => {
  const date = new Date(Date.now() + days * 86_400_000);
  return [date.getMonth() + 1, date.getDate(), date.getFullYear()].join('/');
};

test('the profile shows the plan, else the passes, and leads to them', async () => {
  await openAccount();
  const plan = { id: 1, status: 'active', plan: { id: 'grocery_yearly' } };
  const trial = { ...plan, status: 'trialing' };
  const ending = { ...plan, cancel_at_period_end: true };
  const { BLUE, YELLOW } = COLORS;
  const cases: [
    MembershipPlanRecord | '',
    PassBalance,
    value: string,
    button: string,
    dot?: string,
  ][] = [
    ['', { balance: 0 }, '0', 'Buy Larko Passes'],
    ['', { balance: 1 }, '1', 'View Larko Pass'],
    ['', { balance: 2, expiration: inDays(16) }, '2', 'View Larko Passes'],
    ['', { balance: 2, expiration: inDays(-1) }, '2', 'View Larko Passes', YELLOW],
    [plan, { balance: 0 }, 'Larko Plenara', 'View Larko Pass'],
    [ending, { balance: 0 }, 'Larko Plenara', 'View Larko Pass', BLUE],
    [trial, { balance: 1 }, 'Larko Plenara', 'View Larko Pass', BLUE],
    [trial, { balance: 1, expiration: inDays(3) }, 'Larko Plenara', 'View Larko Pass', YELLOW],
  ];
  for (const [current, balance, value, button, dot] of cases) {
    act(() => {
      const payload = { plan: current };
      store.dispatch({ type: MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS, payload });
      store.dispatch({ type: PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS, payload: balance });
    });
    expect(screen.getByText(value)).toBeTruthy();
    if (dot) expect(screen.getByTestId('tab-indicator')).toHaveStyle({ backgroundColor: dot });
    else expect(screen.queryByTestId('tab-indicator')).toBeNull();
    fireEvent.press(screen.getByLabelText(button));
    await pass(1);
    expect(navigatorRef.getCurrentRoute()).toMatchObject({
      name: 'PpoPacksActionSheetOrModal',
      params: { initialState: button.split(' ')[0] },
    });
    act(() => NavigationService.pop());
    await pass(1);
  }
  act(() => void store.dispatch({ type: USER.UPDATE_USER, payload: { exempt: true } }));
  expect(screen.queryByText('Larko Plenara')).toBeNull();
  expect(screen.getByText('$12.50')).toBeTruthy(); // the credit stays
});

test('what the server has yet to tell is a dash, and nothing is sold meanwhile', async () => {
  const names = ['PPO_PASSES_BALANCE', 'USER_CREDITS_BALANCE'] as const;
  const faults = names.map((match) => ({ match, status: 500, times: 0 }));
  const world = await openApp('ana@example.com', { faults });
  act(() => NavigationService.push('Account'));
  await pass(1);
  expect(screen.getAllByText('–')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: /Larko Passes$/ })).toBeNull();
  act(() => NavigationService.push('Credits'));
  await pass(1);
  expect(screen.getByRole('heading', { name: /^Available credit –/ })).toBeTruthy();
  act(() => NavigationService.pop());

  world.faults.length = 0;
  await pass(5);
  expect(screen.getByText('$12.50')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'View Larko Passes' })).toBeEnabled();
});

test('whoever has no features misses nothing but them', async () => {
  await openApp('pia@example.com', {
    settings: { habits: ['features that are off are left out'] },
  });
  act(() => NavigationService.push('Account'));
  await pass(1);
  expect(screen.getByRole('button', { name: 'Sign out' })).toBeTruthy();
  expect(screen.queryByText('Preferred shoppers')).toBeNull();
});

test('only staff may switch the test mode', async () => {
  await openAccount();
  const isOffered = (email: string) => {
    act(() => void store.dispatch({ type: USER.UPDATE_USER, payload: { email } }));
    return screen.queryByRole('switch', { name: 'Test mode' }) !== null;
  };
  expect(isOffered('wes@staff.example.com')).toBe(true);
  for (const email of [
    '',
    'staff.example.com',
    'wes@other-staff.example.com',
    'wes@staff.example.com.other.org',
    'staff.example.com@other.org',
  ])
    expect([email, isOffered(email)]).toEqual([email, false]);
});

test('the version tells of code that came over the air', async () => {
  const getRunning = jest.spyOn(codeUpdate, 'getRunning');
  getRunning.mockResolvedValueOnce({ appVersion: '1.0.3', label: 'v7' });
  await openAccount();
  expect(screen.getByText(`Version: 1.0.3 (100) - ${JS_BUILD_VERSION_ID} v7`)).toBeTruthy();

  act(() => NavigationService.pop());
  getRunning.mockRejectedValueOnce(new Error('The service does not answer.'));
  act(() => NavigationService.push('Account'));
  await pass(1);
  expect(screen.getByText('Version: 1.0.0 (100)')).toBeTruthy();

  const installed = { appVersion: '1.0.0', versionCode: JS_BUILD_VERSION_ID };
  expect(describeVersion(null, { ...installed } as never)).toBe(
    `Version: 1.0.0 (${JS_BUILD_VERSION_ID})`,
  );
});
