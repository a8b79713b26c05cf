/** The little that is read here of React's record of a component. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  memoizedProps: {
    testID?: string;
    renderItem?: unknown;
    title?: string;
    product?: { name: string };
  } | null;
}
declare global {
  /** One entry for each component that ran again, named after the part of Home that it lies in. */
  var redrawn: string[];
}

/** Runs in the page before the app, in the place of React's developer tools. */
export function watchHome() {
  const PERFORMED_WORK = 1;
  globalThis.redrawn = [];

  // Names are gone in a release build: the parts are known by their properties.
  function partOf({ memoizedProps: props }: Fiber, outer?: string) {
    if (props?.testID === 'home-header') return 'header';
    if (outer?.startsWith('card')) return outer;
    if (props?.product) return `card ${props.product.name}`;
    // What lies between a frame and its cards belongs to the list, which draws them a few at a time.
    return props?.renderItem && 'title' in props ? 'frame' : outer === 'header' ? outer : undefined;
  }

  function visit(fiber: Fiber, outer?: string) {
    if (!fiber.alternate) return; // new
    const part = typeof fiber.memoizedProps === 'object' ? partOf(fiber, outer) : outer;
    if (part && fiber.flags & PERFORMED_WORK) redrawn.push(part);
    // React keeps the records of a subtree that it had no reason to enter, old flags and all.
    if (fiber.child === fiber.alternate.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, part);
  }

  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current),
    },
  });
}
