import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { cls } from '../../components/theme/classes';
import type * as phone from './Coverable';

/** Takes the focus back once it is uncovered, unless the customer has gone elsewhere meanwhile. */
export const Coverable: typeof phone.Coverable = ({ isCovered, children }) => {
  const part = useRef<View>(null);
  useLayoutEffect(() => {
    if (!isCovered) return undefined;
    const node = part.current as unknown as HTMLElement;
    const last = document.activeElement;
    node.inert = true;
    return () => {
      node.inert = false;
      // No key leads to the page itself or to its title.
      const isFree = (document.activeElement as HTMLElement).tabIndex < 0;
      if (isFree && node.contains(last)) (last as HTMLElement).focus({ preventScroll: true });
    };
  }, [isCovered]);
  return (
    <View ref={part} aria-busy={isCovered} style={cls('flx-i')}>
      {children}
    </View>
  );
};
