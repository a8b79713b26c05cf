/*
 * Draws the pressable title of the terms with an arrow that turns. It keeps no state: the caller
 * counts the presses and shows the text itself, so both must read an odd count as open.
 */
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Touchable } from '../../components/buttons/Touchable';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

const TURN = { duration: 250, easing: Easing.inOut(Easing.ease) };

/** Opens and closes the terms. Each of the `presses` so far turns its arrow on by half, always the same way. */
export function TermsToggle({ presses, onPress }: { presses: number; onPress: () => void }) {
  const isOpen = presses % 2 === 1;
  // The angle grows with the count: 0, 180, 360, 540. Derived from `isOpen`, it would go from 180
  // back to 0 and turn the arrow the other way on closing.
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(`${presses * 180}deg`, TURN) }],
  }));
  return (
    <Touchable
      aria-label={`${isOpen ? 'close' : 'open'} ${TEXT.TERMS_AND_CONDITIONS}`}
      aria-expanded={isOpen}
      style={cls('flx-row aic asfs mt3')}
      onPress={onPress}
    >
      <Text style={cls('f_bt1 TEAL mr1')}>{TEXT.TERMS_AND_CONDITIONS}</Text>
      <Animated.View style={turning}>
        <Icon name={ICONS.CHEVRON_DOWN} size={16} color="TEAL" />
      </Animated.View>
    </Touchable>
  );
}
