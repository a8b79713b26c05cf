import { render, screen } from '@testing-library/react-native';
import { WhiteLabelImage } from './WhiteLabelImage';

test.each([
  ['CARD_LOGO', 75],
  ['QUICK_LINK_SALE', 44],
] as const)('%s is %d wide when the caller asks for 44', (key, width) => {
  render(<WhiteLabelImage testID="picture" whiteLabelKey={key} style={{ width: 44, margin: 8 }} />);
  expect(screen.getByTestId('picture')).toHaveStyle({ width, margin: 8 });
});

test('a key without a picture is reported, and costs no screen', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  render(<WhiteLabelImage whiteLabelKey={'MASCOT' as never} />);
  expect(screen.toJSON()).toBeNull();
  expect(report).toHaveBeenCalledWith(new Error('White label image key not found.'), {});
  report.mockRestore();
});
