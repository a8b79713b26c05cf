import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { Header, HeaderCenter, HeaderLeft, HeaderRight } from './Header';

test.each([
  { left: 60, right: 0, title: 255 },
  { left: 60, right: 100, title: 175 },
])('between slots of $left and $right a title on 375 points has $title', (widths) => {
  render(
    <Header testID="row">
      <HeaderLeft testID="left" />
      <HeaderCenter testID="title">
        <Text>Orders</Text>
      </HeaderCenter>
      <HeaderRight testID="right" />
    </Header>,
  );
  for (const [testID, width] of Object.entries({ ...widths, row: 375 })) {
    if (testID === 'title') continue;
    fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { width } } });
  }
  expect(screen.getByTestId('title')).toHaveStyle({ maxWidth: widths.title });
});
