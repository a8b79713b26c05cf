import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A document in the animation player's JSON form. */
  source: object;
  /** Milliseconds from the first to the last frame, where the document's own speed does not count. */
  duration?: number;
  loop?: boolean;
  /** After the last frame of what does not loop, and when it cannot be played. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Plays from the moment it shows. */
export const Animation = ({ source, loop = false, onFinish, ...props }: AnimationProps) => (
  <LottieView
    {...props}
    source={source as never}
    loop={loop}
    autoPlay
    onAnimationFinish={onFinish}
    onAnimationFailure={onFinish}
  />
);
