import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { TEXT } from '../../text/TEXT';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { ProgressBarGradient } from './ProgressBarGradient';

interface ProgressBarProps {
  /** What a screen reader calls it. */
  label?: string;
  value?: number;
  min?: number;
  max?: number;
  startColor?: string;
  endColor?: string;
  backgroundColor?: string;
  /** Lies on the bottom edge of a card: only the lower corners are round. */
  attached?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ProgressBar({
  label = TEXT.PROGRESS_A11Y,
  value = 0,
  min = 0,
  max = 100,
  startColor = COLORS.PRIMARY,
  endColor = COLORS.TEAL,
  backgroundColor = COLORS.GREY_3,
  attached = false,
  style,
  testID,
}: ProgressBarProps) {
  const isStill = useReducedMotion();
  const open = openPercent(value, min, max);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 - open)}
      style={[cls('ovh'), { height: 6 }, style]}
    >
      <View
        testID={testID}
        style={[
          cls('br4 absolute left-0 right-0 bottom-0 ovh'),
          { height: attached ? '200%' : '100%' },
        ]}
      >
        <ProgressBarGradient startColor={startColor} endColor={endColor} />
        <Animated.View
          style={[
            cls('absolute right-0 bottom-0 top-0'),
            { backgroundColor, width: `${open}%` },
            { transitionProperty: 'width', transitionDuration: isStill ? 0 : 200 },
          ]}
        />
      </View>
    </View>
  );
}

/** What is still to do. A range without length is done. */
const openPercent = (value: number, min: number, max: number) =>
  max > min ? Math.min(100, Math.max(0, 100 - ((value - min) / (max - min)) * 100)) : 0;
