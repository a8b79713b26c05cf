import type * as phone from './mendTop';

export const mendTop: typeof phone.mendTop = (scroller) => {
  const node = scroller.getScrollableNode() as HTMLElement;
  // Safari takes a page that was covered for one at its top, and would not move it there. A point above is the same place.
  const scroll = node.scroll.bind(node);
  Object.assign(node, { scroll: (to: ScrollToOptions) => scroll({ ...to, top: to.top || -1 }) });
  // Firefox scrolls a new page to where the one was that lay covered at its place in the document, and is gone.
  const observer = new ResizeObserver(() => {
    if (!node.clientHeight) return; // covered itself
    observer.disconnect();
    node.scrollTop = 0;
  });
  observer.observe(node);
  return () => observer.disconnect();
};
