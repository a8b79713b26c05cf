/*
 * Announces a promotion's progress when it differs from the previous one. Where `Platform` picks
 * true, the message waits until a running announcement ends; elsewhere it goes out at once. The
 * ref holds the function that ends the current wait, so a newer message replaces one still
 * waiting.
 */
import { useEffect, useRef } from 'react';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { announce, onAnnouncementEnd } from '../../platform/accessibility';
import { Platform } from '../../platform/Platform';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { percentFormat } from './promoProgressTexts';

const SUBJECT = 'Promotion progress';

/** Tells screen readers when the progress has moved. */
export function usePromoProgressChangedEffect(promotion: PromotionRecord, text: string) {
  const progress = promotion.thresholds?.[0]?.progress;
  const stopWaiting = useRef<() => void>(NOOP);
  // The ref is read at unmount, so the latest wait is the one that ends.
  useEffect(() => () => stopWaiting.current(), []);

  useEffectWithPrevious(
    (previous) => {
      // A new text alone runs this again, but says nothing.
      if (previous === undefined || previous === progress) return;
      const message = `Update: ${SUBJECT} ${percentFormat(progress)}. ${text}`;
      if (!Platform(true, false)) return announce(message);

      // An iPhone would cut short what it is saying of the product that was added.
      stopWaiting.current();
      stopWaiting.current = onAnnouncementEnd((said) => {
        if (said.includes(SUBJECT)) return;
        stopWaiting.current();
        announce(message);
      });
    },
    [progress, text],
  );
}
