import { AppState, type AppStateStatus } from 'react-native';
import { told } from '../platform/stand-ins/told';

test('leaving the app and coming back are told, steps to and from "inactive" are not', () => {
  AppState.currentState = 'active';
  const listen = jest.spyOn(AppState, 'addEventListener');
  require('../state/persistor');
  const change = (next: AppStateStatus) =>
    listen.mock.calls.forEach(([, listener]) => listener(next));
  told.crashReporter = [];

  change('inactive');
  change('active');
  change('background');
  change('active');
  change('inactive');
  change('background');
  const steps = told.crashReporter.map(([, name]) => String(name));
  expect(steps.filter((name) => name.startsWith('App '))).toEqual(['App Pause', 'App Resume']);
});
