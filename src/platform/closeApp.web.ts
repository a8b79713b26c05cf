import type * as phone from './closeApp';

/** A page does not close itself. False: the key does something else. */
export const closeApp: typeof phone.closeApp = () => false;
