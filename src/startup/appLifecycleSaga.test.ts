import { AppState, type AppStateStatus } from 'react-native';
import { crashReports } from '../platform/crashReporter';

test('leaving the app and coming back are told, steps to and from "inactive" are not', () => {
  AppState.currentState = 'active';
  const listen = jest.spyOn(AppState, 'addEventListener');
  require('../state/persistor');
  const change = (next: AppStateStatus) =>
    listen.mock.calls.forEach(([, listener]) => listener(next));
  crashReports.breadcrumbs.length = 0;

  change('inactive');
  change('active');
  change('background');
  change('active');
  change('inactive');
  change('background');
  expect(crashReports.breadcrumbs.map(({ name }) => name)).toEqual(['App Pause', 'App Resume']);
});
