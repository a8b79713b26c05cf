import { POSITION } from '../config/constants';
import type * as phone from './position';

/** A browser asks by itself whether it may tell. */
export const readPosition: typeof phone.readPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      ({ code, PERMISSION_DENIED, message }) =>
        reject(new Error(code === PERMISSION_DENIED ? POSITION.REFUSED : message)),
      {
        enableHighAccuracy: true,
        timeout: POSITION.TIMEOUT,
        maximumAge: POSITION.MAXIMUM_AGE,
      },
    ),
  );
