import { useEffect, useState } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { cls } from '../../components/theme/classes';
import { WINDOW } from '../../config/WINDOW';
import { Animation } from '../../platform/Animation';
import { loadSplashScreen } from './loadSplashScreen';

/** Greets over the app, once, lets every touch through, and leaves with its last card. */
export function Splash() {
  const [source, setSource] = useState<object>();
  useEffect(() => {
    const begin = async () => {
      if (await AccessibilityInfo.isReduceMotionEnabled()) return;
      const { getSplashScreen } = await loadSplashScreen();
      setSource(getSplashScreen(WINDOW.WIDTH, WINDOW.HEIGHT));
    };
    const timer = setTimeout(() => void begin().catch(NOOP), 250);
    return () => clearTimeout(timer);
  }, []);
  if (!source) return null;
  return (
    <View pointerEvents="none" aria-hidden style={cls('absolute-fill wp100 hp100')}>
      <Animation
        source={source}
        duration={970}
        onFinish={() => setSource(undefined)}
        style={cls('wp100 hp100')}
      />
    </View>
  );
}
