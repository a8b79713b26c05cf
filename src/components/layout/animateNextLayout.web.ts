/*
 * Lets a container's children glide to new places by measuring them now and again in the next
 * frame, then playing the difference. Call it before the change to be animated, which must be in
 * the page by that frame.
 */
import type { LayoutAnimationConfig, View } from 'react-native';
import { isMotionReduced } from '../../platform/isMotionReduced';

export function animateNextLayout(
  container: View | null | undefined,
  transition: number | LayoutAnimationConfig = 300,
) {
  if (!container || isMotionReduced()) return;
  const { duration, create } =
    typeof transition === 'number' ? { duration: transition, create: undefined } : transition;
  const top = (child: Element) => child.getBoundingClientRect().top;
  // Keyed by element, so a child that merely changes its place in the order still finds its old
  // top.
  const before = new Map(
    [...(container as unknown as HTMLElement).children].map((child) => [child, top(child)]),
  );
  requestAnimationFrame(() => {
    for (const child of (container as unknown as HTMLElement).children) {
      // Old top minus new: a child pushed from 100 to 160 gives -60, so it starts 60px higher,
      // where it was, and slides down.
      const moved = (before.get(child) ?? top(child)) - top(child);
      if (!before.has(child)) fadeIn(child, create);
      else if (moved) {
        const frames = [{ transform: `translateY(${moved}px)` }, { transform: 'none' }];
        child.animate(frames, { duration, easing: 'ease-in-out' });
      }
    }
  });
}
/**
 * Filling backwards keeps a child transparent during its delay; otherwise it would show, vanish
 * and then fade in.
 */
const fadeIn = (
  child: Element,
  { duration = 300, delay = 0 }: Partial<LayoutAnimationConfig['create']> = {},
) => child.animate([{ opacity: 0 }, { opacity: 1 }], { duration, delay, fill: 'backwards' });
