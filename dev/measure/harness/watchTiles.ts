/** The little that is read here of React's record of a component. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  /** The record of the drawing before. */
  alternate: Fiber | null;
  flags: number;
  memoizedProps: { product?: ShownProduct } | null;
  /** Its hooks. */
  memoizedState: unknown;
}
interface ShownProduct {
  name: string;
}
interface SeenTiles {
  /** The tiles and bundle lines that exist after the last drawing. */
  mounted: ShownProduct[];
  /** One entry each time that a tile, or any component in it, ran again. */
  redrawn: ShownProduct[];
  /** `redrawn` without those where only a part ran, such as a button for its pressed look. */
  redrawnWhole: ShownProduct[];
}
declare global {
  var seenTiles: SeenTiles;
}

/**
 * Runs in the page before the app. React, also in a release build, shows each finished drawing to the
 * developer tools, whose place this takes.
 */
export function watchTiles() {
  const PERFORMED_WORK = 1;
  const seen: SeenTiles = (globalThis.seenTiles = {
    mounted: [],
    redrawn: [],
    redrawnWhole: [],
  });

  const childrenOf = (fiber: Fiber) => {
    const children: Fiber[] = [];
    for (let child = fiber.child; child; child = child.sibling) children.push(child);
    return children;
  };
  /** React keeps the records of a subtree that it had no reason to enter, old flags and all. */
  const hasEntered = (fiber: Fiber) => !!fiber.alternate && fiber.child !== fiber.alternate.child;
  const hasItselfRun = ({ alternate, flags }: Fiber) =>
    !!alternate && (flags & PERFORMED_WORK) !== 0;
  const hasRun = (fiber: Fiber): boolean =>
    hasItselfRun(fiber) || (hasEntered(fiber) && childrenOf(fiber).some(hasRun));

  function visit(fiber: Fiber, isOfThisDrawing: boolean) {
    // Names are gone in a release build: a tile is the outermost component with a product and hooks.
    const product = fiber.memoizedProps?.product;
    if (!product || !fiber.memoizedState) {
      for (const child of childrenOf(fiber)) visit(child, isOfThisDrawing && hasEntered(fiber));
      return;
    }
    seen.mounted.push(product);
    if (!isOfThisDrawing) return;
    if (hasRun(fiber)) seen.redrawn.push(product);
    if (hasItselfRun(fiber)) seen.redrawnWhole.push(product);
  }

  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot(_: number, root: { current: Fiber }) {
        seen.mounted = [];
        visit(root.current, true);
      },
    },
  });
}
