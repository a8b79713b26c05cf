import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '../../platform/backButton';

/**
 * While its screen is the one shown, the back key calls `handler`, and so do the back button and Escape
 * in a browser. When the handler returns false, the key does what it does without it.
 */
export function useAndroidBackHandler(handler: () => unknown) {
  const isFocused = useIsFocused();
  const answer = useEffectEvent(() => handler() !== false);
  useEffect(() => (isFocused ? onBackButton(() => answer()) : undefined), [isFocused]);
}
