import { AnalyticsService } from '../../analytics/AnalyticsService';
import {
  MODAL_EVENTS,
  PREFERRED_SHOPPER_EVENTS,
  PREFERRED_SHOPPER_VALUES,
} from '../../analytics/vocabulary';
import { useMount } from '../../components/hooks/useMount';
import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';

/** Reports the message of this name as seen, once, and gives the reports of what is done on it. */
export function useMessageEvents(name: string, always?: { user_flow: string }) {
  const location = usePreviousRouteName();
  const message = {
    content: name,
    message_name: name,
    source: PREFERRED_SHOPPER_VALUES.SOURCE,
    location,
    ...always,
  };
  useMount(() => AnalyticsService.track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED, message));
  return {
    trackButton: (other?: { content?: string; message_name?: string }) =>
      AnalyticsService.track(MODAL_EVENTS.MODAL_BUTTON_CLICKED, { ...message, ...other }),
    trackListUpdate: (change: {
      action_type: string;
      shopper_id?: number | string;
      order_id?: number;
    }) =>
      AnalyticsService.track(PREFERRED_SHOPPER_EVENTS.PREFERRED_SHOPPER_LIST_UPDATED, {
        location,
        ...change,
      }),
  };
}
