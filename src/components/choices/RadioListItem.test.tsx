import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { RadioListItem } from './RadioListItem';

test('a press answers with the result of the row, unless the row is disabled', () => {
  const onPress = jest.fn();
  render(
    <View>
      <RadioListItem title="8 am" selected={false} onPress={onPress} onPressResult={8} />
      <RadioListItem title="9 am" selected={false} onPress={onPress} onPressResult={9} disabled />
    </View>,
  );
  fireEvent.press(screen.getByText('9 am'));
  fireEvent.press(screen.getByText('8 am'));
  expect(onPress.mock.calls).toEqual([[8]]);
});
