import { quietly } from '../platform/quietly';

/** Calls what a screen left in an action. It never holds up, nor ends, the workflow that calls it. */
export const callBack = <Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  ...args: Args
) => quietly(() => callback?.(...args));
