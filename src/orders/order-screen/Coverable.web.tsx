import { use, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { AccessibilityContext } from '../../components/accessibility/AccessibilityContext';
import { cls } from '../../components/theme/classes';
import type * as phone from './Coverable';

/** Gives the focus back to what had it last in there once it is uncovered, unless the customer has gone elsewhere meanwhile. */
export const Coverable: typeof phone.Coverable = ({ isCovered, children }) => {
  const part = useRef<View>(null);
  const last = useRef<HTMLElement>(null);
  const { focus } = use(AccessibilityContext);
  useLayoutEffect(() => {
    (part.current as unknown as HTMLElement).inert = isCovered;
    if (isCovered) return;
    // No key leads to the page itself or to its title.
    const isFree = (document.activeElement as HTMLElement).tabIndex < 0;
    if (isFree) last.current?.focus({ preventScroll: true });
    focus(); // on the title, if nothing has had it
  }, [isCovered, focus]);
  return (
    <View
      ref={part}
      aria-busy={isCovered}
      onFocus={({ target }) => {
        last.current = target as unknown as HTMLElement;
      }}
      style={cls('flx-i')}
    >
      {children}
    </View>
  );
};
