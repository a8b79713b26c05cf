import { useEffect, useRef, useState } from 'react';
import { isMotionReduced } from '../../../platform/isMotionReduced';
import type { CardTier } from '../../CardTier';
import { FRONT, VISA_CARDS } from './VISA_CARDS';

/** The card in front has shrunk by then. */
const SWAP_AFTER_MS = 400;

/** The tiers from left to right. A side card swaps with the one in front, and until it has, none is selected. */
export function useCardOrder() {
  const [order, setOrder] = useState<CardTier[]>(VISA_CARDS.map(({ value }) => value));
  const [hasSelected, setHasSelected] = useState(true);
  const waiting = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => waiting.current.forEach(clearTimeout), []);

  const front = order[FRONT]!;
  const bringToFront = (tier: CardTier) => {
    if (tier === front) return;
    const swap = () => {
      setOrder(order.map((each) => (each === tier ? front : each === front ? tier : each)));
      setHasSelected(true);
    };
    if (isMotionReduced()) return swap();
    setHasSelected(false);
    waiting.current.push(setTimeout(swap, SWAP_AFTER_MS));
  };
  return { order, front, hasSelected, bringToFront };
}
