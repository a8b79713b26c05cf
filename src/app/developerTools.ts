import { linkService } from '../platform/linkService';
import { told } from '../platform/told';
import { store } from '../state/store';

const tools = { store, told, links: linkService };
declare global {
  /** On staging: a handle for journeys and for people in the developer tools. */
  var larko: typeof tools | undefined;
}
if (isStaging) globalThis.larko = tools;
