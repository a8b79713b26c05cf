import type { UserAction } from '../user/userActions';
import type { APP_LIFECYCLE } from './actionTypes';

/** Every action there is: one line a domain. */
export type AppAction =
  | {
      type:
        | typeof APP_LIFECYCLE.APP_START
        | typeof APP_LIFECYCLE.APP_RESUME
        | typeof APP_LIFECYCLE.APP_PAUSE
        | typeof APP_LIFECYCLE.WIPE_STATE;
    }
  | UserAction;
