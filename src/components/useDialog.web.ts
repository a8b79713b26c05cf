import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** The dialog takes the focus, unless a field in it has it already, and is called after its first heading when it has no name. */
export function useDialog(card: RefObject<View | null>, name?: string) {
  useEffect(() => {
    const node = card.current as unknown as HTMLElement;
    if (!node.contains(document.activeElement)) node.focus({ preventScroll: true });
  }, [card]);

  useEffect(() => {
    if (name) return;
    const node = card.current as unknown as HTMLElement;
    const nameAfterHeading = () => {
      const heading = node.querySelector('h1, h2, h3, [role=heading]');
      if (heading) node.setAttribute('aria-label', heading.textContent);
    };
    nameAfterHeading();
    const changes = new MutationObserver(nameAfterHeading);
    changes.observe(node, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [card, name]);
}
