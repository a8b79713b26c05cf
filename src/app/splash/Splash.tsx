import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { cls } from '../../components/theme/classes';
import { WINDOW } from '../../config/WINDOW';
import { Animation } from '../../platform/Animation';
import { getSplashScreen } from './getSplashScreen';

/** Greets over the app, once, and lets every touch through. */
export function Splash() {
  const isStill = useReducedMotion();
  const [source, setSource] = useState<object>();
  useEffect(() => {
    if (isStill) return;
    const timer = setTimeout(() => setSource(getSplashScreen(WINDOW.WIDTH, WINDOW.HEIGHT)), 250);
    return () => clearTimeout(timer);
  }, [isStill]);
  return (
    <View pointerEvents="none" aria-hidden style={cls('absolute-fill wp100 hp100')}>
      {source && <Animation source={source} duration={5000} style={cls('wp100 hp100')} />}
    </View>
  );
}
