import { use } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Touchable } from '../../../components/buttons/Touchable';
import { PageContext } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';

interface PageDotsProps {
  count: number;
  activeIndex: number;
  onPress: (index: number) => void;
}

/** A button for each picture. They are part of the list, to be reached, but stay with the pictures as it scrolls. */
export function PageDots({ count, activeIndex, onPress }: PageDotsProps) {
  const { scrollAnimatedValue } = use(PageContext);
  const stay = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(scrollAnimatedValue.get(), ROW_HEIGHT) }],
  }));
  return (
    <Animated.View style={[cls('absolute bottom-2 asc flx-row'), stay]}>
      {Array.from({ length: count }, (_, index) => (
        <Touchable
          key={index}
          aria-label={format(TEXT.VIEW_PRODUCT_DETAIL_VIEW_IMAGE, index + 1)}
          selected={index === activeIndex}
          hitSlop={REACH}
          onPress={() => onPress(index)}
          style={cls('pa2 br3')}
        >
          <View style={[cls('w2 h2 br1'), cls(index === activeIndex ? 'bg-TEAL' : 'bg-GREY_3')]} />
        </Touchable>
      ))}
    </Animated.View>
  );
}
/** Scrolled this far, the card has covered them. */
const ROW_HEIGHT = 48;
/** Not sideways, where the next dot is. */
const REACH = { top: 12, bottom: 8 };
