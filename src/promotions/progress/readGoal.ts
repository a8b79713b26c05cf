import type { PromotionRecord, PromotionThreshold } from '../../products/PromotionRecord';

/** What a promotion asks and brings, and how far the cart is. Amounts are dollars. */
export function readGoal({ thresholds }: PromotionRecord) {
  const goal: Partial<PromotionThreshold> = thresholds?.[0] ?? {};
  const { progress = 0, threshold_amount: target = 0, effect = 0, effect_type } = goal;
  // Some services leave out what remains. Nothing remains only once the goal is reached.
  const estimate = Math.min(target, Math.max(1, Math.round(target * (1 - progress))));
  const remaining = goal.remaining_amount || (progress < 1 ? estimate : 0);
  return {
    stage: stageOf(remaining, target),
    progress,
    target: target / 100,
    spent: (target - remaining) / 100,
    remaining: remaining / 100,
    effect: effect / 100,
    effect_type,
  };
}

function stageOf(remaining: number, target: number): 'none' | 'partial' | 'reached' {
  if (remaining === target) return 'none';
  return remaining <= 0 ? 'reached' : 'partial';
}
