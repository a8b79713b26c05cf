import { type ReactNode, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HAS_NAMED_ACTIONS } from '../accessibility/HAS_NAMED_ACTIONS';
import { Touchable } from '../buttons/Touchable';
import { DRAG_SLOP } from '../dragging/DRAG_SLOP';
import { useDragInBrowser } from '../dragging/useDragInBrowser';
import { useOwnTouches } from '../dragging/useOwnTouches';
import { Icon, type IconName } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';

interface SwipeRowProps {
  icon: IconName;
  text: string;
  /** The button's name in a browser, where it is a tab stop. A phone's screen reader needs an action on the row. */
  label: string;
  onPress: () => void;
  children: ReactNode;
}
const BUTTON_WIDTH = 80;
/** A row that is let go settles where it would be after so many seconds at its speed. */
const GLIDE = 0.1;

/** A row that finger or mouse move to the left, off the one button behind it. */
export function SwipeRow({ icon, text, label, onPress, children }: SwipeRowProps) {
  const row = useRef<View>(null);
  const speed = useDragInBrowser(row);
  useOwnTouches(row);
  const [isOpen, setIsOpen] = useState(false);
  const shift = useSharedValue(0);
  const touchedAt = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  const settle = (opens: boolean) => {
    setIsOpen(opens);
    shift.set(withTiming(opens ? -BUTTON_WIDTH : 0, { duration: 180 }));
  };
  const drag = Gesture.Pan()
    .activeOffsetX(isOpen ? [-DRAG_SLOP, DRAG_SLOP] : -DRAG_SLOP)
    .failOffsetY([-DRAG_SLOP, DRAG_SLOP])
    .onBegin(({ absoluteX }) => touchedAt.set(absoluteX))
    .onStart(() => grabbedAt.set(shift.get()))
    .onUpdate(({ translationX }) =>
      shift.set(clamp(grabbedAt.get() + translationX, -BUTTON_WIDTH, 0)),
    )
    // The whole way, the first move too: a busy browser may tell of no other.
    .onEnd(({ absoluteX, velocityX }) => {
      const end = grabbedAt.get() + absoluteX - touchedAt.get();
      scheduleOnRN(settle, end + (speed?.get().x ?? velocityX) * GLIDE < -BUTTON_WIDTH / 2);
    });

  return (
    <View ref={row} style={cls('ovh')}>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={[cls('bg-WHITE'), ON_TOP, moved]}>
          {children}
          {isOpen && (
            <Pressable
              accessible={false}
              tabIndex={-1}
              style={cls('absolute-fill')}
              onPress={() => settle(false)}
            />
          )}
        </Animated.View>
      </GestureDetector>
      <Touchable
        aria-hidden={HAS_NAMED_ACTIONS}
        aria-label={label}
        onFocus={() => settle(true)}
        onBlur={() => settle(false)}
        onPress={onPress}
        style={[cls('absolute right-0 aic jcc bg-GREY_8'), BUTTON]}
      >
        <Icon name={icon} size={32} color="WHITE" />
        <Text style={cls('mt1 f_c3 WHITE')}>{text}</Text>
      </Touchable>
    </View>
  );
}

/** The button comes after the row in the tab order, and lies below it. */
const ON_TOP = { zIndex: 1 };
// A point short of the row's edges, where it would shine through between two pixels.
const BUTTON = {
  top: 1,
  bottom: 1,
  width: BUTTON_WIDTH,
  outlineColor: COLORS.WHITE,
  outlineOffset: -4,
};
