import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

/** The player comes when the first animation shows; without it there is none. */
export function Animation({ source, duration, loop = false, onFinish, style }: AnimationProps) {
  const box = useRef<View>(null);
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    let isGone = false;
    let player: { destroy(): void } | undefined;
    const play = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (isGone) return;
      const animation = lottie.loadAnimation({
        container: box.current as unknown as HTMLElement,
        animationData: source,
        loop,
      });
      if (duration) animation.setSpeed((animation.getDuration() * 1000) / duration);
      animation.addEventListener('complete', finish);
      player = animation;
    };
    play().catch(finish);
    return () => {
      isGone = true;
      player?.destroy();
    };
  }, [source, duration, loop]);
  return <View ref={box} aria-hidden style={style} />;
}
