import { AnalyticsService } from '../../analytics/AnalyticsService';
import { GENERIC_EVENTS } from '../../analytics/vocabulary';
import { NavigationService } from '../../navigation/NavigationService';

const HELP_LINK = {
  display_placement: 'bottom',
  project_name: 'post_order_help',
  location: 'order',
};

/** The header's link is "help", the footer's "get_help". */
export function openOrderHelp(link_name: 'help' | 'get_help') {
  AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, { ...HELP_LINK, link_name });
  NavigationService.push('OrderHelp');
}
