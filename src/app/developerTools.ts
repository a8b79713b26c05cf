import { told } from '../platform/told';
import { store } from '../state/store';

declare global {
  /** On staging: a handle for journeys and for people in the developer tools. */
  var larko: { store: typeof store; told: typeof told } | undefined;
}
if (isStaging) globalThis.larko = { store, told };
