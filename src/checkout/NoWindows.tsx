import { EmptyState } from '../components/feedback/EmptyState';
import { RetryBox } from '../components/feedback/RetryBox';
import { Spinner } from '../components/feedback/Spinner';
import { cls } from '../components/theme/classes';
import noDeliveryWindows from '../images/no-delivery-windows.png';
import { TEXT } from '../text/TEXT';

interface NoWindowsProps {
  isAwaited: boolean;
  isError: boolean;
  isPickUp: boolean;
  onRetry: () => unknown;
}

/** Stands in place of the picker. Only the server can say that no window is left. */
export function NoWindows({ isAwaited, isError, isPickUp, onRetry }: NoWindowsProps) {
  if (isAwaited) return <Spinner />;
  if (isError) return <RetryBox onRetry={onRetry} style={cls('ma3')} />;
  return (
    <EmptyState
      image={noDeliveryWindows}
      text={
        isPickUp
          ? TEXT.DELIVERY_WINDOW_SELECTOR_WINDOW_EMPTY_PICKUP
          : TEXT.DELIVERY_WINDOW_SELECTOR_WINDOW_EMPTY
      }
      subText={TEXT.DELIVERY_WINDOW_SELECTOR_WINDOW_EMPTY_SUBTEXT}
      style={cls('gutter pt4')}
    />
  );
}
