import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { ACCESSIBILITY_ACTIONS } from '../../config/constants';

const { ACTIVATE } = ACCESSIBILITY_ACTIONS;

/** What the double tap of a phone's screen reader does on an element whose middle is no button. */
export const onDoubleTap = (run: () => void, label?: string) =>
  withTap({
    accessibilityActions: [{ name: ACTIVATE, label }],
    onAccessibilityAction: () => run(),
  });

/**
 * Android runs the action "activate" for a double tap. An iPhone presses the middle of the element, and with it
 * whatever lies there, unless the element hears of the tap itself.
 */
export function withTap<Props extends ViewProps>(props: Props): Props {
  const { accessibilityActions, onAccessibilityAction } = props;
  if (!accessibilityActions?.some(({ name }) => name === ACTIVATE)) return props;
  const event = { nativeEvent: { actionName: ACTIVATE } } as AccessibilityActionEvent;
  return { ...props, onAccessibilityTap: () => onAccessibilityAction?.(event) };
}
