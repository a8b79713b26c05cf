import { AnalyticsService } from '../analytics/AnalyticsService';
import { hideToastOfFormerScreen } from '../components/toast/hideToastOfFormerScreen';
import { navigatorRef, prevRoute, routeRef } from '../navigation/NavigationService';
import { crashReporter } from '../platform/stand-ins/crashReporter';

/** The way in reports its screens itself. */
const UNTRACKED = ['Carousel', 'SignUp', 'Welcome', 'LoginOrSignUp', 'Login'];

/** After every change of the navigation: keeps the routes, and tells of a screen that is new. */
export function followRoutes() {
  const route = navigatorRef.getCurrentRoute();
  if (!route || route.name === 'Auth') return; // the way in shows no screen while it changes its set
  const previous = routeRef.current;
  prevRoute.current = previous;
  routeRef.current = route;
  if (previous?.key === route.key) return; // other parameters, the same screen

  const { name } = route;
  const steps = { from: previous?.name, to: name };
  crashReporter.leaveBreadcrumb(`${name} Screen Viewed`, steps, 'navigation');
  if (previous?.name !== 'MyItemsScreen' && !UNTRACKED.includes(name))
    AnalyticsService.screen(name);
  hideToastOfFormerScreen();
}
