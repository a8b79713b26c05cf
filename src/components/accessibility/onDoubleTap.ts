import type { ViewProps } from 'react-native';
import { ACCESSIBILITY_ACTIONS } from '../../config/constants';

/**
 * What the double tap of a phone's screen reader does on an element whose middle is no button. Android names it as
 * an action; an iPhone would only press the middle, unless it is told of the tap itself.
 */
export const onDoubleTap = (run: () => void, label?: string) =>
  ({
    accessibilityActions: [{ name: ACCESSIBILITY_ACTIONS.ACTIVATE, label }],
    onAccessibilityAction: () => run(),
    onAccessibilityTap: () => run(),
  }) satisfies ViewProps;
