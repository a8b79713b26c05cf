/*
 * Draws an offer as a picture, texts and an optional progress bar, laid over a touchable that
 * fills the card. The layers above let presses fall through to that touchable, except on the terms
 * button, which runs the same handler. Screen readers get one spoken label on the touchable, so
 * the visible texts and the bar are hidden from them. Title and description come from the
 * promotion unless the caller replaces them.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { TextButton } from '../../components/buttons/TextButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { ProgressBar } from '../../components/progress-bar/ProgressBar';
import { whileShown } from '../../components/screen/whileShown';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { formatStatementsForA11y } from '../../text/formatStatementsForA11y';
import { TEXT } from '../../text/TEXT';

interface OfferCardProps {
  /**
   * Handed on whole to the terms screen, so a caller with fresher progress must pass the fresher
   * record here.
   */
  promotion: PromotionRecord;
  title?: string;
  description?: string;
  picture: ReactNode;
  /** The picture lies on a tile of its own, not on a panel as high as the card. */
  hasTile?: boolean;
  /** From 0, which shows no bar, to 1. */
  progress?: number;
  /**
   * Runs after the terms are pushed and does not replace that step.
   */
  onPress?: () => void;
}

/** An offer made to the customer. All of it leads to its terms. */
export function OfferCard(props: OfferCardProps) {
  const { promotion, picture, hasTile, progress = 0, onPress } = props;
  // The defaults step in for undefined only: an empty title that is passed in stays empty.
  const { title = promotion.display_name, description = promotion.display_description } = props;
  const lastDay = promotion.valid_through_string;
  // Without a last day this stays falsy, which drops the date and its divider from the row below.
  const expiry = lastDay && `${TEXT.EXPIRES_TEXT_STRING} ${lastDay}`;
  // At 0 the label names no progress and the texts keep 16 of padding below instead of 10. A
  // progress of 0.9 is spoken as 90%, and 1.4 is capped at 100%.
  const hasBar = progress > 0;
  // True once the terms button has wrapped onto a line of its own, where its x is below 1. The
  // divider then turns transparent but stays in the layout: removing it would free the width that
  // made the button wrap, and the two states could alternate.
  const [areTermsBelow, setAreTermsBelow] = useState(false);
  // One handler serves the card and the button, so both open the same terms and report alike.
  const openTerms = useOneShot(() => {
    NavigationService.push('TermsActionSheetOrModal', { promotion });
    onPress?.();
  });
  return (
    <View style={[cls('flx-g-1 br2 layer_1'), { minHeight: 104 }]}>
      <Touchable
        aria-label={formatStatementsForA11y([
          'Promotion',
          hasBar ? `progress ${Math.round(Math.min(progress, 1) * 100)}%.` : undefined,
          title,
          description,
          expiry,
          'Press to view promotion terms',
        ])}
        onPress={openTerms}
        style={cls('absolute-fill br2')}
      />
      <View pointerEvents="box-none" style={cls('flx-g-1 br2 ovh')}>
        <View pointerEvents="box-none" style={cls('flx-g-1 flx-row')}>
          <View pointerEvents="none" style={[cls('aic jcc bg-OATMEAL'), hasTile ? TILE : PANEL]}>
            {picture}
          </View>
          <View
            pointerEvents="box-none"
            style={[cls('flx-i jcsb pr2'), TEXTS, { paddingBottom: hasBar ? 10 : 16 }]}
          >
            <View aria-hidden pointerEvents="none">
              <Text numberOfLines={1} style={cls('f_c2 GREY_9')}>
                {title}
              </Text>
              <Text numberOfLines={2} style={[cls('mv1 f_b3 GREY_6'), { minHeight: 32 }]}>
                {description}
              </Text>
            </View>
            <View pointerEvents="box-none" style={cls('flx-row flx-wrap aic')}>
              {!!expiry && (
                <View aria-hidden pointerEvents="none" style={cls('flx-row')}>
                  <Text style={cls('f_l GREY_6')}>{expiry}</Text>
                  <Text style={[cls('mh1 f_l GREY_4'), areTermsBelow && { opacity: 0 }]}>|</Text>
                </View>
              )}
              <TextButton
                text={TEXT.PROMOTION_TERMS_BUTTON_TEXT}
                textProps={{ style: cls('f_bt3') }}
                onPress={openTerms}
                onLayout={whileShown(({ x }) => setAreTermsBelow(x < 1))}
              />
            </View>
          </View>
        </View>
        {hasBar && (
          <View aria-hidden pointerEvents="none">
            <ProgressBar attached value={progress} max={1} />
          </View>
        )}
      </View>
    </View>
  );
}
/**
 * No height is given, so the row stretches the panel to the height of the card, whereas the tile
 * below keeps its 72 and is centred.
 */
const PANEL = { width: 110 };
const TILE = {
  width: 72,
  height: 72,
  marginLeft: 16,
  borderRadius: 8,
  alignSelf: 'center',
} as const;
/**
 * The bottom padding is missing here because it depends on the bar.
 */
const TEXTS = { paddingTop: 12, paddingLeft: 12 };
