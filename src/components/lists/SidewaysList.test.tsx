import { render } from '@testing-library/react-native';
import { SidewaysList } from './SidewaysList';

test('an item is drawn again for other `extraData`, not because the list is', () => {
  const renderItem = jest.fn(() => null);
  const row = (data: string[], extraData: number) => (
    <SidewaysList {...{ data, extraData, renderItem }} keyExtractor={String} />
  );
  const { rerender } = render(row(['milk'], 1));
  rerender(row(['milk'], 1));
  expect(renderItem).toHaveBeenCalledTimes(1);
  rerender(row(['milk'], 2));
  expect(renderItem).toHaveBeenCalledTimes(2);
});
