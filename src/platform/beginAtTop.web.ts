import type * as phone from './beginAtTop';

/** Firefox scrolls a new page to where the one was that lay covered at its place in the document, and is gone. */
export const beginAtTop: typeof phone.beginAtTop = (scroller) => {
  const node = scroller.getScrollableNode() as HTMLElement;
  const observer = new ResizeObserver(() => {
    if (!node.clientHeight) return; // covered itself
    observer.disconnect();
    node.scrollTop = 0;
  });
  observer.observe(node);
  return () => observer.disconnect();
};
