import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { cls } from '../theme/classes';
import { applyOpacity, COLORS } from '../theme/colors';
import { Footer } from './Footer';
import { useSheetWidth } from './sheetShape';

interface SheetFooterProps {
  position: SharedValue<number>;
  small: number;
  closed: number;
  gradientView: boolean;
  /** How far above the edge, to stay above a keyboard. */
  lift: number;
  pointerEvents: 'none' | 'auto';
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** Stays at the edge of the screen while the card moves behind it, and leaves with the card. */
export function SheetFooter(props: SheetFooterProps) {
  const { position, small, closed, gradientView, lift, pointerEvents, onLayout, children } = props;
  const sheetWidth = useSheetWidth();
  /** Unknown until the card has been measured. */
  const rest = small < closed ? small : 0;
  // A low card rests further down than others begin to fade.
  const fadesAt = Math.max(rest, closed - 300);
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [fadesAt, fadesAt + 200], [1, 0], 'clamp'),
    transform: [{ translateY: interpolate(position.get(), [rest, closed], [0, rest], 'clamp') }],
  }));
  const shadowAtTop = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [0, 20], [1, 0], 'clamp'),
  }));
  return (
    <Animated.View
      pointerEvents={pointerEvents}
      onLayout={onLayout}
      style={[cls('absolute'), { bottom: lift }, sheetWidth, leaving]}
    >
      {gradientView || <Animated.View style={[cls('absolute-fill'), styles.shadow, shadowAtTop]} />}
      <Footer isFromActionSheet gradientView={gradientView} style={styles.flat}>
        {children}
      </Footer>
    </Animated.View>
  );
}
const styles = StyleSheet.create({
  shadow: { boxShadow: `0 -1px 4px ${applyOpacity(COLORS.BLACK, 8)}` },
  flat: { boxShadow: 'none' },
});
