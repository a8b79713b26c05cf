import { type ReactNode, use } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMount } from '../hooks/useMount';
import { type RegisteredTab, TabChildContext, TabContext } from './TabContext';

interface PagingTabProps extends RegisteredTab {
  /** Called when the page comes into view and when it leaves it, once for each at the start. */
  onFocus?: () => void;
  onBlur?: () => void;
  children?: ReactNode;
}

/** One page. What else it is given, the header reads from `tabs`: once, when the page is first shown. */
export function PagingTab({ onFocus = NOOP, onBlur = NOOP, children, ...tab }: PagingTabProps) {
  const index = use(TabChildContext);
  const { setTabs, pagesScrolled, pageWidth } = use(TabContext);
  useMount(() =>
    setTabs((tabs) => {
      const registered = [...tabs];
      registered[index] = tab;
      return registered;
    }),
  );
  useAnimatedReaction(
    // Browsers report whole points: 412 for a second page that begins at 412.36.
    () => Math.floor(pagesScrolled.get() + 1 / pageWidth) === index,
    (isInView, before) => {
      if (isInView !== before) scheduleOnRN(isInView ? onFocus : onBlur);
    },
    [onFocus, onBlur, pageWidth],
  );
  return children;
}
