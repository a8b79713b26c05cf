import { type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { CollapsableSubHeader } from '../../components/page-header/CollapsableSubHeader';
import { PageHeader } from '../../components/page-header/PageHeader';
import { PageContext } from '../../components/page/PageContext';
import { whileShown } from '../../components/screen/whileShown';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { HEADER_HEIGHT } from '../../config/constants';
import { useIsScreenReaderOn } from '../../platform/accessibility';
import { TEXT } from '../../text/TEXT';
import { DealsPicture, useIsPictureWide } from '../DealsPicture';

/** How far the page is scrolled when the large title begins to fade, and when it is gone. */
const TITLE_FADE = [11, 44] as const;
const PICTURE_FADE = [0, 100];
const BESIDE_MOTIF = { maxWidth: 480 };

/** The picture, the bar and the title of the deals. `children` lie on the picture, below the title, and scroll with it. */
export function SavingsHeader({ children }: { children: ReactNode }) {
  useComponentTrace('SavingsHeader');
  const { scrollAnimatedValue } = use(PageContext);
  const { top } = useSafeAreaInsets();
  const title = useSetDefaultAccessibilityFocusRef();
  const isReaderOn = useIsScreenReaderOn();
  const isWide = useIsPictureWide();
  const [contentHeight, setContentHeight] = useState(0);

  const pictureStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollAnimatedValue.get(), PICTURE_FADE, [1, 0], 'clamp'),
    transform: [
      { translateY: interpolate(scrollAnimatedValue.get(), PICTURE_FADE, [0, -100], 'clamp') },
    ],
  }));
  const titleStyle = useAnimatedStyle(() => ({
    opacity: isReaderOn ? 1 : interpolate(scrollAnimatedValue.get(), TITLE_FADE, [1, 0], 'clamp'),
  }));
  // The controls fade only on their last points: any sooner they would leave an empty band that takes presses.
  const later = Math.max(0, contentHeight - TITLE_FADE[1]);
  const contentStyle = useAnimatedStyle(() => ({
    opacity: isReaderOn
      ? 1
      : interpolate(scrollAnimatedValue.get() - later, TITLE_FADE, [1, 0], 'clamp'),
    bottom: interpolate(scrollAnimatedValue.get(), [-100, 0], [25, 0], 'clamp'),
  }));
  const content = (
    <Animated.View
      style={[cls('wp100'), contentStyle]}
      onLayout={whileShown(({ height }) => setContentHeight(height))}
    >
      <View style={[cls('pb3'), { gap: 12 }, isWide && BESIDE_MOTIF]}>
        <Animated.View style={titleStyle}>
          <Heading level={1} style={cls('f_flt')}>
            {TEXT.SAVINGS_HEADER}
          </Heading>
        </Animated.View>
        {children}
      </View>
    </Animated.View>
  );
  return (
    <>
      <Animated.View style={[cls('absolute top-0 left-0 right-0'), pictureStyle]}>
        <DealsPicture
          raisedBy={20}
          narrowest={820}
          style={{ height: top + HEADER_HEIGHT + contentHeight }}
        />
      </Animated.View>
      <PageHeader style={cls('bg-TRANSPARENT')}>
        <CollapsableSubHeader
          // Without a screen reader the small title is hidden, and the page begins at the large one.
          ref={isReaderOn ? title : undefined}
          title={TEXT.SAVINGS_HEADER}
          titleComponent={content}
          hasControls
        />
        <HeaderRightCartButton />
      </PageHeader>
    </>
  );
}
