import { createContext } from 'react';

/**
 * True around what is being saved: nothing in there can be pressed or typed, and a screen reader says so. It looks
 * as before, since most saves are over at once.
 */
export const FormLock = createContext(false);
FormLock.displayName = 'FormLock';
