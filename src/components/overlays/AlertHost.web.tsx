import {
  type SyntheticEvent,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import type { AlertRequest } from '../../platform/alert';
import { dismissAlerts, removeAlert } from '../../platform/alertQueue';
import { onBackButtonAboveScreens } from '../../platform/backButton';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { isStrayTap } from '../buttons/isStrayTap';
import { Touchable } from '../buttons/Touchable';
import { ErrorBoundary } from '../screen/ErrorBoundary';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { useAlerts } from './useAlerts';

export const AlertHost = () => (
  <ErrorBoundary FallbackComponent={FailedAlert}>
    <Alerts />
  </ErrorBoundary>
);

/** Whoever waits for an answer goes on without one. */
function FailedAlert({ retry }: { retry: () => void }) {
  useEffect(() => {
    dismissAlerts();
    retry();
  }, [retry]);
  return null;
}

const Alerts = () => useAlerts().map((alert) => <AlertDialog key={alert.key} alert={alert} />);

const keepOpen = (event: SyntheticEvent) => event.preventDefault();

/** A field that gets the focus back from a dialog has its caret at the start. */
function rememberCaret() {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) return NOOP;
  const { selectionStart: start, selectionEnd: end } = field;
  return () => {
    if (start !== null && document.activeElement === field) field.setSelectionRange(start, end);
  };
}

/** A modal dialog element lies above every layer, keeps the focus inside and gives it back. */
function AlertDialog({ alert }: { alert: AlertRequest }) {
  const { title, message, buttons, options } = alert;
  const dialog = useRef<HTMLDialogElement>(null);
  const id = useId();
  const screen = use(AccessibilityContext);
  const [restoreCaret] = useState(rememberCaret);
  const close = (answer?: () => void) => {
    dialog.current!.close(); // the focus goes back before the answer moves it on
    restoreCaret();
    removeAlert(alert);
    answer?.();
  };
  const pressBeside = () => {
    if (options.cancelable) close(options.onDismiss);
  };
  const goBack = useEffectEvent(() => {
    if (buttons.length === 1) close(buttons[0]!.onPress);
    else pressBeside();
  });
  useEffect(() => {
    dialog.current!.showModal();
    return onBackButtonAboveScreens(() => goBack());
  }, []);

  return (
    <dialog
      ref={dialog}
      // Escape and the back button come through onBackButtonAboveScreens.
      closedby="none"
      onCancel={keepOpen}
      role="alertdialog"
      aria-labelledby={title ? `${id}title` : `${id}message`}
      aria-describedby={title && message ? `${id}message` : undefined}
      onClick={(event) =>
        event.target === dialog.current && !isStrayTap(screen, event) && pressBeside()
      }
      style={{ border: 0, padding: 0, borderRadius: 16, width: 'min(320px, 85vw)' }}
    >
      <View style={cls('pa3 bg-WHITE')}>
        {!!title && (
          <Text id={`${id}title`} role="heading" aria-level={2} style={cls('tc f_t2 GREY_9')}>
            {title}
          </Text>
        )}
        {!!message && (
          <Text id={`${id}message`} style={cls('mt2 tc f_b2 GREY_9')}>
            {message}
          </Text>
        )}
        <View style={cls(buttons.length > 2 ? 'mt3' : 'flx-row flx-wrap mt3')}>
          {buttons.map(({ text, style, onPress }) => (
            <Touchable
              key={text}
              style={[cls('flx-g-1 max-wp100 ph2 jcc br2'), { minHeight: 44 }]}
              onPress={() => close(onPress)}
            >
              <Text style={[cls('f_bt1 tc TEAL'), style === 'destructive' && cls('RED')]}>
                {text}
              </Text>
            </Touchable>
          ))}
        </View>
      </View>
    </dialog>
  );
}
