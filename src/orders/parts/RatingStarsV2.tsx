import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { Icon } from '../../components/icons/Icon';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { formatRatingAllyLabel } from './formatRatingAllyLabel';
import { TIP_AND_RATING } from './receiptTestIds';

interface RatingStarsProps extends Pick<ViewProps, 'importantForAccessibility' | 'style'> {
  rating?: number;
  size?: number;
  /** The stars are buttons. Without it they are a picture. */
  editMode?: boolean;
  onRatingChanged?: (rating: number) => void;
  /** Closer together. */
  isPreview?: boolean;
  /** What a star is called, with one place for its value. */
  starA11yLabel?: string;
}

/** Five stars, filled up to the rating. */
export const RatingStarsV2 = ({
  rating = 0,
  size = 16,
  editMode = false,
  onRatingChanged = NOOP,
  isPreview = false,
  starA11yLabel,
  importantForAccessibility = 'auto',
  style,
}: RatingStarsProps) => (
  <View
    testID={TIP_AND_RATING.RATING_STARS}
    importantForAccessibility={importantForAccessibility}
    style={[cls('flx-row aic'), style]}
  >
    {[1, 2, 3, 4, 5].map((starValue) => (
      <RatingStarV2
        key={starValue}
        rating={rating}
        starValue={starValue}
        size={size}
        editMode={editMode}
        onPress={onRatingChanged}
        accessibilityLabel={starA11yLabel}
        style={cls(isPreview ? 'pr1' : 'pa2')}
      />
    ))}
  </View>
);

interface RatingStarProps {
  rating: number;
  starValue: number;
  size: number;
  editMode: boolean;
  onPress: (starValue: number) => void;
  accessibilityLabel?: string;
  style: StyleProp<ViewStyle>;
}

function RatingStarV2({
  rating,
  starValue,
  size,
  editMode,
  onPress,
  accessibilityLabel = TEXT.SHOPPER_STAR_A11Y_LABEL,
  style,
}: RatingStarProps) {
  const isFilled = starValue <= rating;
  const box = { style, testID: isFilled ? TIP_AND_RATING.FILLED_STAR : TIP_AND_RATING.RATING_STAR };
  const star = <Icon name={isFilled ? 'star_filled' : 'star'} size={size} color="TEAL" />;
  if (!editMode) return <View {...box}>{star}</View>;
  return (
    <Touchable
      {...box}
      accessibilityLabel={
        rating === starValue ? formatRatingAllyLabel(rating) : format(accessibilityLabel, starValue)
      }
      onPress={() => onPress(starValue)}
    >
      {star}
    </Touchable>
  );
}
