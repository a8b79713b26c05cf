import { screen } from '@testing-library/react-native';
import { asCustomer } from '../../test/asCustomer';
import { showScreen } from '../../test/showScreen';
import { pass } from '../../test/time';
import { DeliveryWindows } from './DeliveryWindows';
import type { TimeSlot } from './TimeSlot';
import { mapDay } from './windows/mapDay';

const slots = ['01/09/2031', '01/10/2031', '01/11/2031'].map((date, i): TimeSlot => ({
  time_slot_id: i,
  date,
  available: true,
  start_time: '',
  end_time: '',
  start: '3 pm',
  end: '4 pm',
  description: '3 pm to 4 pm',
  time_zone: '',
  extendedWindow: false,
}));
/** Where it is two hours earlier than on this device. */
const ZONE = 'Pacific/Honolulu';

test('the day that the picker calls "Today" is that of the address, and moves on at its midnight', async () => {
  jest.setSystemTime(new Date('2031-01-09T23:59:30-10:00'));
  await asCustomer('ana@example.com');
  await showScreen(
    <DeliveryWindows deliveryWindows={mapDay(slots)} timeZone={ZONE} onTimeSlotSelected={NOOP} />,
  );
  const days = () => ['Thu', 'Today', 'Fri', 'Sat'].filter((name) => screen.queryByText(name));
  expect(days()).toEqual(['Today', 'Fri', 'Sat']);
  await pass(31);
  expect(days()).toEqual(['Thu', 'Today', 'Sat']);
});

test.each([
  ['2031-01-10T23:59:59-10:00', 1, 0],
  ['2031-01-10T23:59:59-10:00', 2, 1],
  ['soon', 2, 0],
])(
  'a coupon that ends at "%s" brings the window of day %i, counted at the address, %i warnings',
  async (end, chosen, warnings) => {
    await asCustomer('ana@example.com');
    await showScreen(
      <DeliveryWindows
        deliveryWindows={mapDay(slots)}
        timeZone={ZONE}
        selectedTimeSlot={slots[chosen]}
        earliestCouponExpiry={new Date(end)}
        onTimeSlotSelected={NOOP}
      />,
    );
    expect(screen.queryAllByText(/^1 or more coupons in your order expire/)).toHaveLength(warnings);
  },
);
