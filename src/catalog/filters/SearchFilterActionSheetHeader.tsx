import { View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

export const SearchFilterActionSheetHeader = ({
  activeFilterCount,
}: {
  activeFilterCount: number;
}) => (
  <View
    accessible
    role="heading"
    aria-level={2}
    aria-label={`${TEXT.FILTERS} ${activeFilterCount} ${TEXT.FILTERS_APPLIED}`}
    style={cls('flx-row aic gutter-h pt2 pb3')}
  >
    <Text style={cls('flx-i f_ft1 GREY_9')}>{TEXT.FILTERS}</Text>
    <Count count={activeFilterCount} />
    <Text style={cls('f_b2 GREY_6')}>{TEXT.FILTERS_APPLIED}</Text>
  </View>
);

function Count({ count }: { count: number }) {
  const jump = useSharedValue(0);
  useEffectWithPrevious(
    (before) => {
      if (before === 0 && count > 1) return; // the search has only just come
      jump.set(0);
      jump.set(withTiming(1, { duration: 300 }));
    },
    [count],
  );
  const offset = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(jump.get(), [0, 0.5, 1], [0, -8, 0]) }],
  }));
  const minWidth = count < 10 ? 20 : count < 100 ? 25 : 30;
  return (
    <Animated.View
      style={[cls('jcc aic mr1 br8 ba b--WHITE bg-TEAL'), { minWidth, minHeight: 20 }, offset]}
    >
      <Text style={cls('f_c3 WHITE')}>{count}</Text>
    </Animated.View>
  );
}
