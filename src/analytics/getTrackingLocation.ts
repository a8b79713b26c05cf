import { getCurrentRouteName } from '../navigation/NavigationService';
import { SCREEN_LOCATIONS } from './vocabulary';

const SAVINGS_ROUTES = ['Deals', 'SavingsSearch'];

/** Where in the app something happens. Among the deals that is always "savings". */
export function getTrackingLocation(fallback?: string) {
  const route = getCurrentRouteName();
  if (route && SAVINGS_ROUTES.includes(route)) return SCREEN_LOCATIONS.SAVINGS;
  return fallback ?? route;
}
