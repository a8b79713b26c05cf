import { tell } from '../platform/told';

/** Stands in for the fraud detection, which only the maker's own brand has. */
export const siftSetup = (userId: number) => {
  if (isLarkoApp) tell('sift', 'setUserId', String(userId));
};
export const siftTearDown = () => {
  if (isLarkoApp) tell('sift', 'unsetUserId');
};
