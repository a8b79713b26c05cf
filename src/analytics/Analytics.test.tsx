import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextButton } from '../components/buttons/TextButton';
import { told } from '../platform/stand-ins/told';
import { Analytics } from './Analytics';
import { WithAnalyticsEvent } from './WithAnalyticsEvent';

const HelpButton = WithAnalyticsEvent(TextButton, 'Link Clicked');
const lastEvent = () => told.analytics!.at(-1);

test('a control sends what is declared around it as it is now, the innermost first, and then acts', () => {
  const open = jest.fn(() => lastEvent());
  const shelf = (index: number) => (
    <Analytics source="Shelf" location="home" shelf_index={index}>
      <Analytics location="cart">
        <HelpButton text="Help" onPress={open} analytics={{ content: 'yes' }} />
      </Analytics>
    </Analytics>
  );
  const event = (shelf_index: number) => [
    'track',
    'Link Clicked',
    { source: 'Shelf', location: 'cart', shelf_index, content: 'yes' },
  ];
  render(shelf(0));
  fireEvent.press(screen.getByText('Help'));
  expect(open).toHaveReturnedWith(event(0));

  screen.rerender(shelf(2));
  jest.advanceTimersByTime(5000); // a second press right after the first counts as a double tap
  fireEvent.press(screen.getByText('Help'));
  expect(lastEvent()).toEqual(event(2));
});
