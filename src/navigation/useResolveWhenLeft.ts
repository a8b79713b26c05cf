import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Lets whoever waits for the calling screen go on as soon as it closes or another one covers it. */
export const useResolveWhenLeft = (resolve?: () => void) =>
  useFocusEffect(useCallback(() => resolve, [resolve]));
