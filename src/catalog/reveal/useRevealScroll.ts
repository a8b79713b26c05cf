import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { PageContext } from '../../components/page/PageContext';
import { ProgressiveRevealContext } from './WithProgressiveReveal';

/** Longer than the pause between two presses of somebody who counts along. */
const QUIET_MS = 1200;
/** A grid that has moved by less was not scrolled on purpose. */
const SLIP = 24;

/**
 * The scroll to "Often bought with". Who wants three presses three times, so it waits until the presses have
 * ended; who has scrolled on or opened something else since the add is left there.
 */
export function useRevealScroll(scrollToRow: (rowIndex: number) => void) {
  const navigation = useNavigation();
  const reveal = use(ProgressiveRevealContext);
  const { scrollAnimatedValue: offset } = use(PageContext);
  const offsetAtAdd = useRef(0);
  const lastPress = useRef(-Infinity);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    offsetAtAdd.current = offset.get();
  }, [reveal, offset]);
  useEffect(() => () => clearTimeout(timer.current), [reveal.productKey]);

  const scrollTo = (rowIndex: number) => {
    function scrollIfQuiet() {
      const rest = lastPress.current + QUIET_MS - Date.now();
      if (rest > 0) timer.current = setTimeout(scrollIfQuiet, rest);
      else if (navigation.isFocused() && Math.abs(offset.get() - offsetAtAdd.current) < SLIP)
        scrollToRow(rowIndex);
    }
    // A shelf from the cache asks before the effects above have heard of the add.
    timer.current = setTimeout(scrollIfQuiet);
  };
  /** For `onStartShouldSetResponderCapture` around the grid: hears of fingers and mice, and takes nothing from them. */
  const notePress = () => {
    lastPress.current = Date.now();
    return false;
  };
  return { scrollTo, notePress };
}
