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
