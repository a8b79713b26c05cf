import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setFocus } from '../../../components/accessibility/setFocus';
import { COLUMN } from '../../../components/page/PageContext';
import { reach } from '../../../components/pager/paging';
import { whileShown } from '../../../components/screen/whileShown';
import { cls } from '../../../components/theme/classes';
import type { ProductImageAssets } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { BADGES } from '../../cards/BADGES';
import { ProductBadge } from '../../cards/ProductBadge';
import { pagingKeys } from './browserControls';
import { ProductDetailsThumbnail } from './ProductDetailsThumbnail';
import { ProgressiveImage } from './ProgressiveImage';
import { useGlide } from './useGlide';
import { useImageHeight } from './useImageHeight';
import { ZoomableWrapper } from './ZoomableWrapper';

interface ImageViewerProps {
  imageAssets: ProductImageAssets;
  activeIndex: number;
  /** Pages by so many pictures, forwards or back. */
  handleSwipe: (delta: number) => void;
  expanded: boolean;
  isFeatured: boolean;
  isBuyAgain: boolean;
  isForYou: boolean;
}

const BOX_MARGIN = 11.5;
/** Above and below a picture that would else reach into the dots. */
const DOTS_ROOM = 32;
const ENLARGEMENT = 1.6;
const THUMBNAIL_ROW = 72;
const PAGING_MS = 250;

/** The pictures. They lie under the page's list and out of reach, until they are expanded and the list has made way. */
export function ProductDetailsImageViewer(props: ImageViewerProps) {
  const { imageAssets, activeIndex, handleSwipe, expanded } = props;
  const { thumbnail } = imageAssets;
  // Without a picture there is the grey bag that the tile showed.
  const images = imageAssets.images.length ? imageAssets.images : [''];
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [room, setRoom] = useState({ width: window.width, height: window.height });
  const imageHeight = useImageHeight();
  const resize = useGlide(['width', 'height']);
  const slide = useGlide(['transform'], PAGING_MS);
  const stage = useRef<View>(null);
  useEffect(() => {
    if (expanded) setFocus(stage);
  }, [expanded]);

  const hasThumbnails = expanded && images.length > 1;
  const height = expanded
    ? room.height - bottom - (hasThumbnails ? THUMBNAIL_ROW : 0)
    : imageHeight;
  const box = isTablet ? 450 : 195;
  const side = expanded
    ? Math.min(ENLARGEMENT * box, room.width, height)
    : Math.min(box, height - DOTS_ROOM) - 2 * BOX_MARGIN;
  const shift = { transform: [{ translateX: `${-100 * activeIndex}%` as const }] };
  return (
    <View
      {...reach(expanded)}
      {...pagingKeys(handleSwipe)}
      onLayout={whileShown(setRoom)}
      style={cls('absolute-fill')}
    >
      <View ref={stage} accessible role="img" aria-label={TEXT.VIEW_PRODUCT_DETAIL_IMAGE}>
        <Animated.View style={[cls('ovh'), { height }, resize]}>
          <Animated.View style={[cls('flx-row hp100'), shift, slide]}>
            {images.map((url, index) => (
              <ZoomableWrapper key={`${index} ${url}`} scalable={expanded && index === activeIndex}>
                <Animated.View style={[cls('br2 ovh'), { width: side, height: side }, resize]}>
                  <ProgressiveImage source={url} thumbnailSource={index ? undefined : thumbnail} />
                </Animated.View>
              </ZoomableWrapper>
            ))}
          </Animated.View>
        </Animated.View>
      </View>
      {!expanded && activeIndex === 0 && (
        <View style={[cls('absolute top-0 gutter'), COLUMN]}>
          <ProductBadge badge={badgeOf(props)} />
        </View>
      )}
      {hasThumbnails && (
        <View style={[cls('absolute left-0 right-0 flx-row aic jcc'), { bottom: bottom + 10 }]}>
          {images.map((url, index) => (
            <ProductDetailsThumbnail
              key={`${index} ${url}`}
              index={index}
              imageUrl={url}
              isActive={index === activeIndex}
              onPress={(chosen) => handleSwipe(chosen - activeIndex)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

function badgeOf({ isFeatured, isBuyAgain, isForYou }: ImageViewerProps) {
  if (isFeatured) return BADGES.FEATURED;
  if (isBuyAgain) return BADGES.BUY_AGAIN;
  return isForYou ? BADGES.FOR_YOU : undefined;
}
