import { render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { TooltipOverlay } from '../tooltip/TooltipOverlay';
import { ActivityIndicatorOverlay } from './ActivityIndicatorOverlay';

test.each([
  { name: '"Loading"', overlay: () => <ActivityIndicatorOverlay visible /> },
  { name: 'a tooltip', overlay: () => <TooltipOverlay name="New" onClose={NOOP} /> },
])('an iPhone held sideways is not turned upright by $name', ({ overlay }) => {
  render(overlay());
  expect(screen.UNSAFE_getByType(Modal).props.supportedOrientations).toContain('landscape');
});
