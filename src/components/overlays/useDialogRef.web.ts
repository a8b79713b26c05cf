import { useEffect } from 'react';
import { useSetDefaultAccessibilityFocusRef } from '../accessibility/useSetDefaultAccessibilityFocusRef';

const LAST_RESORT = -2;

/** A dialog has the focus while nothing in it does, and is called after its first heading when it has no name. */
export function useDialogRef(name?: string) {
  const dialog = useSetDefaultAccessibilityFocusRef(LAST_RESORT);
  useEffect(() => {
    if (name) return;
    const node = dialog.current as unknown as HTMLElement;
    const nameAfterHeading = () => {
      const heading = node.querySelector('h1, h2, h3, [role=heading]');
      if (heading) node.setAttribute('aria-label', heading.textContent);
    };
    nameAfterHeading();
    const changes = new MutationObserver(nameAfterHeading);
    changes.observe(node, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [dialog, name]);
  return dialog;
}
