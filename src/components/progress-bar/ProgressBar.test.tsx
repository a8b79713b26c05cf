import { render, screen } from '@testing-library/react-native';
import { ProgressBar } from './ProgressBar';

test.each([
  { range: {}, value: 30, done: 30 },
  { range: { max: 1 }, value: 1, done: 100 },
  { range: { min: 10, max: 20 }, value: 15, done: 50 },
  { range: {}, value: -5, done: 0 },
  { range: {}, value: 500, done: 100 },
  { range: { max: 0 }, value: 0, done: 100 },
])('$value of $range fills $done percent', ({ range, value, done }) => {
  render(<ProgressBar {...range} value={value} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: done });
});
