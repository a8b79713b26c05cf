import { StatusBar } from 'react-native';
import { statusBar } from './statusBar';

test('the most important wish of the shown screen decides how the status bar looks', () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle').mockImplementation();
  const look = () => setBarStyle.mock.lastCall?.[0];
  statusBar.set('hero', 0, 'dark-content');
  statusBar.set('hero', 500, 'light-content');
  statusBar.focus('hero');
  expect(look()).toBe('light-content');

  statusBar.focus('plain');
  expect(look()).toBe('dark-content');

  statusBar.focus('hero');
  statusBar.remove('hero', 500);
  expect(look()).toBe('dark-content');
});
