/*
 * Draws one promotion as a pressable card in one of two layouts, chosen by the type of the shelf
 * around it. The outer component owns the press, the width and the gap, then hands the promotion
 * to a large layout with the picture above the words, or to a small one with the picture beside
 * them. A press gives the promotion and its index back through `onPress`, and what follows from it
 * is left to the shelf.
 */
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { PROMOTION_SHELF_TYPES } from '../../config/constants';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { ShelfPicture } from '../parts/ShelfPicture';
import { usePromoWidthStyle } from '../usePromoWidthStyle';
import { pictureOf } from './featuredPromotions';

interface Card {
  promotion: PromotionRecord;
  index: number;
}
interface FeaturedPromotionProps extends Card {
  /** That of the shelf. */
  type: string;
  isSinglePromo: boolean;
  onPress: (card: Card) => void;
  testID?: string;
}

/** The card of a promotion. The gap after it is its own, so that an empty place in the row has none. */
export function FeaturedPromotion(props: FeaturedPromotionProps) {
  const { promotion, index, type, isSinglePromo, onPress, testID } = props;
  // Whatever isn't the small type gets the large layout, so an unknown type still draws a card.
  const isSmallPromo = type === PROMOTION_SHELF_TYPES.SMALL_PROMOTIONS;
  return (
    <Touchable
      testID={testID}
      onPress={useOneShot(() => onPress({ index, promotion }))}
      style={[
        cls(isSmallPromo ? 'br2 mr2' : 'br2 mt1 mr3'),
        usePromoWidthStyle({ isSmallPromo, isSinglePromo }),
      ]}
    >
      {isSmallPromo ? (
        <SmallFeaturedPromotion promotion={promotion} index={index} />
      ) : (
        <LargeFeaturedPromotion promotion={promotion} />
      )}
    </Touchable>
  );
}

const Description = ({ children }: { children: string }) => (
  <Text style={cls(isTablet ? 'f_b2 GREY_6' : 'f_b3 GREY_6')}>{children}</Text>
);

const LargeFeaturedPromotion = ({ promotion }: { promotion: PromotionRecord }) => (
  <View style={cls('flx-g-1 br2 ovh layer_1')}>
    <View style={cls('wp100 ar-3/2 bg-OATMEAL')}>
      <ShelfPicture url={pictureOf(promotion)} />
    </View>
    <View style={[cls('gutter-h'), { minHeight: 72, paddingVertical: 12, gap: 4 }]}>
      <Text style={cls('f_t2 GREY_9')}>{promotion.display_name}</Text>
      <Description>{promotion.display_description}</Description>
    </View>
  </View>
);

const TONES = ['BLUE', 'GREEN', 'ORANGE', 'PURPLE', 'YELLOW'] as const;
/**
 * Both the least height of a small card and the width of its picture, so change the two together.
 */
const SMALL_HEIGHT = 104;

function SmallFeaturedPromotion({ promotion, index }: Card) {
  const { display_name, display_description } = promotion;
  // Undefined when the promotion has no image. The picture's place then takes its size from
  // classes instead of being `SMALL_HEIGHT` wide.
  const url = pictureOf(promotion);
  // The index picks the tone and wraps round after five: 4 gives YELLOW_LIGHT, 5 gives BLUE_LIGHT
  // again. It has to be a whole number from 0 up, since the `!` rules out a miss only for the
  // compiler.
  const backgroundColor = COLORS[`${TONES[index % TONES.length]!}_LIGHT`];
  return (
    <View
      style={[cls('flx-g-1 flx-row aic br2 ovh'), { backgroundColor, minHeight: SMALL_HEIGHT }]}
    >
      <View style={url ? [cls('ass'), { width: SMALL_HEIGHT }] : cls('w4 h4 ml3')}>
        <ShelfPicture url={url ?? ''} />
      </View>
      <View style={[cls('flx-i pv2'), { paddingHorizontal: 12 }]}>
        {display_description ? (
          <>
            <Text style={cls(isTablet ? 'f_t2 GREY_9' : 'f_c1 GREY_9')}>{display_name}</Text>
            <Description>{display_description}</Description>
          </>
        ) : (
          <Text style={cls('f_ft2 GREY_9')}>{display_name}</Text>
        )}
      </View>
    </View>
  );
}
