import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { asCustomer } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { orderScreens } from '../../orders/routes';
import { ShopperTipOptions, type TipChoice } from '../ShopperTipOptions';
import { useTipPreferenceQuery } from './useTipPreferenceQuery';

type Props = Omit<Parameters<typeof ShopperTipOptions>[0], 'onTipValueChange'>;

async function showRow(props: Props) {
  const choices: TipChoice[] = [];
  function Checkout() {
    const [tip, setTip] = useState(props.tipValue);
    const change = (choice: TipChoice) => {
      choices.push(choice);
      setTip(choice.value);
    };
    return <ShopperTipOptions {...props} tipValue={tip} onTipValueChange={change} />;
  }
  await showScreens({ Checkout: () => Checkout, ...orderScreens });
  return choices;
}
const selected = () =>
  screen
    .queryAllByRole('button', { name: /(?<!not) selected$/ })
    .map(({ props }) => props.accessibilityLabel as string);
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
  await wait(1100);
}

test.each<[Props, string[]]>([
  [{ subTotal: 40 }, []],
  [{ subTotal: 40, tipValue: 10 }, ['$10.00 tip selected']],
  [{ subTotal: 75, tipValue: 11.25 }, ['$11.25 tip selected']],
  [{ subTotal: 75, tipValue: 10 }, ['custom tip $10.00 selected']],
  [{ subTotal: 40, tipValue: 0 }, []],
  [{ subTotal: 40, tipValue: 0, addNotNowOption: true }, ['Not now tip selected']],
  [{ subTotal: 40, tipValue: 10, isNoTipOptionSelected: true }, []],
])('the row of %j marks %j', async (props, marked) => {
  await showRow(props);
  expect(selected()).toEqual(marked);
});

test('a custom tip comes back from its screen, which opens with it the next time', async () => {
  const choices = await showRow({ subTotal: 40, tipValue: 5 });
  await press('select a custom tip');
  fireEvent.changeText(screen.getByLabelText('Tip amount'), '$0.00750');
  await press('Save');
  await press('custom tip $7.50 selected');
  expect(screen.getByDisplayValue('$7.50')).toBeTruthy();
  await press('Save');
  await press('$15.00 tip not selected');
  expect(choices).toEqual([
    { value: 7.5, isCustomTip: true },
    { value: 7.5, isCustomTip: true },
    { value: 15, isCustomTip: false },
  ]);
});

test('of quick taps the last one counts, and two on "Other" open one screen', async () => {
  const choices = await showRow({ subTotal: 40 });
  const tap = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await wait(200);
  };
  for (const amount of ['$5.00', '$10.00', '$5.00']) await tap(`${amount} tip not selected`);
  expect(selected()).toEqual(['$5.00 tip selected']);

  const other = screen.getByRole('button', { name: 'select a custom tip' });
  fireEvent.press(other);
  fireEvent.press(other);
  await wait(1100);
  fireEvent.changeText(screen.getByLabelText('Tip amount'), '$7.00');
  await press('Save');
  expect(selected()).toEqual(['custom tip $7.00 selected']);
  expect(choices).toHaveLength(4);
});

test.each([
  [2, { position: 2, isPreTipAllowed: true }],
  [0, { position: -1, isPreTipAllowed: true }],
  [-2, { position: -2, isPreTipAllowed: false }],
])("the server's tip position %d, though it fails at first", async (tip_position, preference) => {
  const world = await asCustomer('ana@example.com', { customers: { 1001: { tip_position } } });
  world.faults.push({ match: 'PRETIP_PREFERENCE', status: 500 });
  const { result } = renderHook(() => useTipPreferenceQuery().data, withProviders);
  await wait(1500);
  expect(result.current).toEqual(preference);
});
