import { told } from '../src/platform/stand-ins/told';

/** The properties of each event of that name since `told.analytics` was emptied, oldest first. */
export const tracked = (event: string) =>
  (told.analytics ?? [])
    .filter(([kind, name]) => kind === 'track' && name === event)
    .map(([, , properties]) => properties);
