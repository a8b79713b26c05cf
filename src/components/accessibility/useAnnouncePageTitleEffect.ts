import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { announce, useIsScreenReaderOn } from '../../platform/accessibility';

/** Says the name of the page each time it comes to the front. A screen reader switched on later finds it by itself. */
export function useAnnouncePageTitleEffect(title: string) {
  const isFocused = useIsFocused();
  const isReaderOn = useIsScreenReaderOn();
  const wasFocused = useRef(false);
  const arrive = useEffectEvent(() => {
    if (isReaderOn && isFocused && !wasFocused.current) announce(`${title} page`);
    wasFocused.current = isFocused;
  });
  useEffect(() => {
    if (isReaderOn !== undefined) arrive();
  }, [isFocused, isReaderOn]);
}
