import { LayoutAnimation, type LayoutAnimationConfig, type View } from 'react-native';
import { isMotionReduced } from '../../platform/isMotionReduced';

/** Lets the children of `container` glide to where the next change of layout puts them. */
export function animateNextLayout(
  _container: View | null | undefined,
  transition: number | LayoutAnimationConfig = 300,
) {
  if (isMotionReduced()) return;
  LayoutAnimation.configureNext(
    typeof transition === 'number'
      ? LayoutAnimation.create(transition, 'easeInEaseOut', 'opacity')
      : transition,
  );
}
