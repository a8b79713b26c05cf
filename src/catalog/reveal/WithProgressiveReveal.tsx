import { type ComponentType, createContext, startTransition, useRef, useState } from 'react';

interface Wanted {
  productKey: number;
  /** The row of the list that the shelf goes under. Headers count. */
  shelfIndex: number;
}
/** Which product "Often bought with" belongs to. The functions stay the same, since every tile holds one. */
export interface ProgressiveReveal extends Partial<Wanted> {
  /** Does nothing once a shelf was revealed on this screen. */
  showShelf: (wanted: Wanted) => void;
  hideShelf: () => void;
  onShowShelf: () => void;
  /** True for the first who asks. A list draws the shelf anew whenever it is scrolled back to. */
  takeFirstDraw: () => boolean;
}

export const ProgressiveRevealContext = createContext({} as ProgressiveReveal);
ProgressiveRevealContext.displayName = 'ProgressiveRevealContext';

/** A screen whose grid shows "Often bought with" once, under a product that was added. */
export function WithProgressiveReveal<Props extends object>(Screen: ComponentType<Props>) {
  function Revealing(props: Props) {
    return (
      <ProgressiveRevealContext value={useRevealState()}>
        <Screen {...props} />
      </ProgressiveRevealContext>
    );
  }
  Revealing.displayName = `WithProgressiveReveal(${Screen.displayName ?? Screen.name})`;
  return Revealing;
}

function useRevealState(): ProgressiveReveal {
  const [wanted, setWanted] = useState<Wanted>();
  const isRevealed = useRef(false);
  const isDrawn = useRef(false);
  const [actions] = useState(() => ({
    showShelf: (next: Wanted) => {
      // The number on the pressed tile does not wait for the grid.
      if (!isRevealed.current) startTransition(() => setWanted(next));
    },
    hideShelf: () => setWanted(undefined),
    onShowShelf: () => {
      isRevealed.current = true;
    },
    takeFirstDraw: () => {
      const isFirst = !isDrawn.current;
      isDrawn.current = true;
      return isFirst;
    },
  }));
  return { ...wanted, ...actions };
}
