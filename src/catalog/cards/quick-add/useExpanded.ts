import { useEffect, useEffectEvent, useRef, useState } from 'react';

const OPEN_MS = 3000;

/** The quick-add pill is open for three seconds after each `expand`, and never beyond the line's last piece. */
export function useExpanded(isInCart: boolean, onChange?: (isExpanded: boolean) => void) {
  const [isExpanded, setIsExpanded] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const change = (isOpen: boolean) => {
    const wasOpen = timer.current !== undefined;
    clearTimeout(timer.current);
    timer.current = undefined;
    setIsExpanded(isOpen);
    if (isOpen !== wasOpen) onChange?.(isOpen);
  };
  const expand = () => {
    change(true);
    timer.current = setTimeout(() => change(false), OPEN_MS);
  };

  // Also when the control goes away, as it does with the last piece of what is out of stock.
  const collapse = useEffectEvent(() => change(false));
  useEffect(() => (isInCart ? () => collapse() : undefined), [isInCart]);
  useEffect(() => () => collapse(), []);
  return [isExpanded, expand] as const;
}
