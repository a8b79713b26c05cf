import { Children, cloneElement, isValidElement, type ReactNode } from 'react';

/** Part of the kit, though no screen uses it now: for what tells a screen reader nothing new. Not for controls: a browser's keyboard still stops at them. */
export const ScreenReaderHidden = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child) =>
    isValidElement<object>(child)
      ? cloneElement(child, { accessible: false, 'aria-hidden': true } as object)
      : child,
  );
