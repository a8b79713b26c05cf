import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService } from '../../navigation/NavigationService';
import { told } from '../../platform/stand-ins/told';

test.each([
  ['ana', 'OrderDiscountModal'],
  ['eli', 'FreeDeliveryModal'],
])('%s starts under an offer, which its button closes', async (name, route) => {
  told.analytics = [];
  await openApp(`${name}@example.com`, undefined, { hasPrompts: true });
  await pass(2);
  expect(NavigationService.getCurrentRouteName()).toBe(route);
  expect(screen.getByText(/[^.]\. Expires \d+\/\d+$/)).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Start shopping'));
  await pass(2);
  expect(NavigationService.getCurrentRouteName()).toBe('Home');
  const message = expect.objectContaining({ source: 'marketing_promotion', location: 'Home' });
  expect(told.analytics.filter(([, event]) => String(event).startsWith('Modal'))).toEqual([
    ['track', 'Modal Message Viewed', message],
    ['track', 'Modal Button Clicked', message],
  ]);
});
