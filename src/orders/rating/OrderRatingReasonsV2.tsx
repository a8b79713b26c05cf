import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { Touchable } from '../../components/buttons/Touchable';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { RatingReason, RatingReasons, ReasonSelection } from './ratingReasons';

interface OrderRatingReasonsProps {
  ratingReasons: RatingReasons;
  orderRating: ReasonSelection;
  onReasonChanged: (reason: RatingReason) => void;
  ratingHeaderText?: string;
}

/** Why the shopper gets these stars: any number of chips can be chosen. */
export const OrderRatingReasonsV2 = ({
  ratingReasons,
  orderRating,
  onReasonChanged,
  ratingHeaderText,
}: OrderRatingReasonsProps) => (
  <View style={cls('aic mt2')}>
    {ratingHeaderText && <Text style={cls('mb3 f_b2 GREY_9 tc')}>{ratingHeaderText}</Text>}
    <View {...groupNamed(ratingHeaderText)} style={[cls('flx-row flx-wrap jcc'), ROW]}>
      {Object.values(ratingReasons).map((reason) => (
        <Chip
          key={reason.id}
          text={reason.display_text}
          isChosen={Boolean(orderRating.get(reason.id))}
          onPress={() => onReasonChanged(reason)}
        />
      ))}
    </View>
  </View>
);
const ROW = { gap: 8, maxWidth: 480 };

interface ChipProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}
const Chip = ({ text, isChosen, onPress }: ChipProps) => (
  <Touchable
    testID={isChosen ? 'activeReason' : 'inactiveReason'}
    selected={isChosen}
    onPress={onPress}
    style={[cls('ba br4 ph3 pv2'), cls(isChosen ? 'bg-TEAL b--TEAL' : 'b--GREY_3')]}
  >
    <Text style={cls(isChosen ? 'f_b2 WHITE' : 'f_b2 GREY_6')}>{text}</Text>
  </Touchable>
);
