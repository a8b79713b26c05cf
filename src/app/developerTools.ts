import { LogBox } from 'react-native';
import { NavigationService } from '../navigation/NavigationService';
import { linkService } from '../platform/stand-ins/linkService';
import { surveys } from '../platform/stand-ins/surveys';
import { told } from '../platform/stand-ins/told';
import { store } from '../state/store';

const tools = { store, told, links: linkService, surveys, navigation: NavigationService };
declare global {
  /** On staging: a handle for journeys and for people in the developer tools. */
  var larko: typeof tools | undefined;
}
if (isStaging) globalThis.larko = tools;

// Both are meant, and would lie over the tabs: screens that answer have a function in their parameters, and a tab's
// first screen has the tab's name.
LogBox.ignoreLogs(['Non-serializable values', 'Found screens with the same name']);
