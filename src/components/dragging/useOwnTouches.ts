import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Keeps a browser from doing anything by itself with the moves of a finger that the view follows: those that
 * `isOurs` claims, else those to the right and left. Phones leave them alone.
 */
export function useOwnTouches(
  _view: RefObject<View | null>,
  _isOurs?: (right: number, down: number, event: TouchEvent) => boolean,
) {}
