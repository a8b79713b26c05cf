/*
 * Stacks a coupon's title, its description and the button to its terms. With `HAS_NAMED_ACTIONS`
 * the stack is one element for a screen reader, a double tap on it opens the terms, and the parts
 * inside are hidden; otherwise each part is reached by itself. A description cut on a shelf is
 * reported to the card, whose pill then opens the text instead of clipping.
 */
import { View, type ViewProps } from 'react-native';
import { HAS_NAMED_ACTIONS } from '../../components/accessibility/HAS_NAMED_ACTIONS';
import { onDoubleTap } from '../../components/accessibility/onDoubleTap';
import { TextButton } from '../../components/buttons/TextButton';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import type { CouponRecord } from '../CouponRecord';
import { getDetailTitle } from '../normalizeCoupon';
import { ShelfDescription } from './ShelfDescription';

interface CouponTextsProps {
  coupon: CouponRecord;
  isOnShelf: boolean;
  onDescriptionCut: () => void;
}

/** The middle of a card: what the coupon brings, for what, and the way to its terms. */
export function CouponTexts({ coupon, isOnShelf, onDescriptionCut }: CouponTextsProps) {
  // The empty default keeps the word "undefined" out of the label below.
  const { description = '', disclaimer, expiresAt } = coupon;
  const title = getDetailTitle(coupon, false);
  // A completed coupon off the shelf is kept short: two lines of description and an underlined
  // link with its own wording.
  const isBrief = coupon.isCompleted && !isOnShelf;
  const openTerms = () =>
    NavigationService.push('CouponTermsActionSheetOrModal', { disclaimer, expiresAt });
  // The label has to carry title, description and terms, since the texts themselves are hidden
  // when this is used.
  const asOneElement: ViewProps = {
    accessible: true,
    'aria-label': `${title}${description}${TEXT.COUPON_TERMS_TOUCHABLE_TEXT_A11Y_LABEL}`,
    ...onDoubleTap(openTerms),
  };
  return (
    <View style={cls('flx-i')} {...(HAS_NAMED_ACTIONS && asOneElement)}>
      <View aria-hidden={HAS_NAMED_ACTIONS} style={{ gap: 4 }}>
        <Text style={cls('f_c2 ORANGE_6')}>{title}</Text>
        {isOnShelf ? (
          <ShelfDescription lines={5} style={DESCRIPTION} onCut={onDescriptionCut}>
            {description}
          </ShelfDescription>
        ) : (
          <Text numberOfLines={isBrief ? 2 : undefined} style={DESCRIPTION}>
            {description}
          </Text>
        )}
        <TextButton
          text={isBrief ? TEXT.VIEW_TERMS : TEXT.COUPON_TERMS_TOUCHABLE_TEXT}
          textProps={{ style: isBrief && cls('underline') }}
          style={cls('asfs')}
          onPress={openTerms}
        />
      </View>
    </View>
  );
}
const DESCRIPTION = cls('f_b3 GREY_8');
