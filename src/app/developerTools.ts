import { linkService } from '../platform/linkService';
import { surveys } from '../platform/surveys';
import { told } from '../platform/told';
import { store } from '../state/store';

const tools = { store, told, links: linkService, surveys };
declare global {
  /** On staging: a handle for journeys and for people in the developer tools. */
  var larko: typeof tools | undefined;
}
if (isStaging) globalThis.larko = tools;
