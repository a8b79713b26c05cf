import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../test/openApp';
import { wait } from '../../test/time';
import { tracked } from '../../test/tracked';
import { getCurrentRouteName } from '../navigation/NavigationService';

test('whoever comes back to a tab at once is there, and the second tap of a double tap is none', async () => {
  await openApp('ana@example.com');
  for (const tab of ['Orders', 'Home', 'Orders', 'Orders']) {
    fireEvent.press(screen.getByRole('tab', { name: `${tab} tab` }));
    await wait(300);
  }
  expect(getCurrentRouteName()).toBe('Orders');
  expect(tracked('Navigation Bar Link Clicked')).toHaveLength(3);
});
