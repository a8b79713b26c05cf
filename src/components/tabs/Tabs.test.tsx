import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Text } from '../text/Text';
import { Tab, type TabProps } from './Tab';
import { Tabs } from './Tabs';

const Label = ({ title, isActiveTab }: TabProps) => (
  <Tab>
    <Text>{isActiveTab ? `${title} is loaded` : `${title} waits`}</Text>
  </Tab>
);

test('the title and the page in view follow the pager, from the page it starts at', async () => {
  render(
    <Tabs defaultTab={1}>
      <Tab title="Details" />
      <Label title="Nutrition" />
    </Tabs>,
  );
  const isChosen = (name: string) =>
    screen.getByRole('tab', { name, includeHiddenElements: true }).props.accessibilityState
      .selected;
  expect(isChosen('Nutrition tab')).toBe(true);
  screen.getByText('Nutrition is loaded');

  const pager = screen.UNSAFE_getByType(ScrollView);
  const start = pager.props.contentOffset;
  fireEvent.scroll(pager, {
    nativeEvent: { contentOffset: { x: 0 }, layoutMeasurement: { width: 390 } },
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect([isChosen('Details tab'), isChosen('Nutrition tab')]).toEqual([true, false]);
  screen.getByText('Nutrition waits', { includeHiddenElements: true });
  expect(pager.props.contentOffset).toEqual(start); // a phone would jump there in mid-swipe
});

test('a single page needs no titles', () => {
  render(
    <Tabs>
      {null}
      <Label title="Nutrition" />
    </Tabs>,
  );
  screen.getByText('Nutrition is loaded');
  expect(screen.queryByRole('tab')).toBeNull();
});
