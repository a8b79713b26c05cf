import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../test/openApp';
import { pass } from '../../test/time';
import type * as activityHost from '../components/overlays/ActivityHost';
import type * as tabBar from './TabBar';

let mockBroken = '';
function mockBreakable<Props extends object>(name: string, Part: (props: Props) => unknown) {
  return function Breakable(props: Props) {
    if (mockBroken === name) throw new Error('broken');
    return Part(props);
  };
}
jest.mock('./TabBar', () => {
  const { TabBar } = jest.requireActual<typeof tabBar>('./TabBar');
  return { TabBar: mockBreakable('tab bar', TabBar) };
});
jest.mock('../components/overlays/ActivityHost', () => {
  const { ActivityHost } = jest.requireActual<typeof activityHost>(
    '../components/overlays/ActivityHost',
  );
  return { ActivityHost: mockBreakable('app', ActivityHost) };
});

test.each([
  { broken: 'tab bar', isHomeThere: true },
  { broken: 'app', isHomeThere: false },
])('a failure of the $broken can be tried again', async ({ broken, isHomeThere }) => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  mockBroken = broken;
  await openApp('ana@example.com');
  await pass(3);
  expect(screen.queryByText('Shop summer') !== null).toBe(isHomeThere);
  expect(screen.queryByRole('tab')).toBeNull();

  mockBroken = '';
  fireEvent.press(screen.getByText('Try again'));
  await pass(5);
  expect(screen.getAllByRole('tab')).toHaveLength(5);
});
