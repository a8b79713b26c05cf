import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MARKETING_PROMOTION_MODAL_VALUES, MODAL_EVENTS } from '../../analytics/vocabulary';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { useMount } from '../../components/hooks/useMount';
import { Modal, type ModalHandle, SHARE_OF_WINDOW } from '../../components/overlays/Modal';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { gift } from '../../images/gift';
import background from '../../images/marketing-promo-background.png';
import type { Routes } from '../../navigation/routes';
import { useResolveWhenLeft } from '../../navigation/useResolveWhenLeft';
import { Animation } from '../../platform/Animation';
import { isMotionReduced } from '../../platform/isMotionReduced';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { addPeriodIfNeeded } from '../../text/formatStatementsForA11y';
import { TEXT } from '../../text/TEXT';

export const FreeDeliveryModal = () => (
  <MarketingPromoModal margin={0} aspectRatio={622 / 357} animationShare={0.35} />
);
export const OrderDiscountModal = () => (
  <MarketingPromoModal margin={16} aspectRatio={5 / 3} animationShare={0.28} />
);

const WIDTH = 480;
/** What a low window keeps free for the words and the button. */
const TEXT_ROOM = 190;
const MESSAGE = {
  content: MARKETING_PROMOTION_MODAL_VALUES.PROMOTION_TERMS,
  message_name: MARKETING_PROMOTION_MODAL_VALUES.PROMOTION_TERMS,
  source: MARKETING_PROMOTION_MODAL_VALUES.MARKETING_PROMOTION,
  location: MARKETING_PROMOTION_MODAL_VALUES.HOME,
};

interface Look {
  /** Around the picture. */
  margin: number;
  aspectRatio: number;
  /** Of the card's width. */
  animationShare: number;
}

/** Tells of an offer made to this customer, when the app starts. */
function MarketingPromoModal({ margin, aspectRatio, animationShare }: Look) {
  const { promotion, resolve } = useRoute<RouteProp<Routes, 'OrderDiscountModal'>>().params;
  const modal = useRef<ModalHandle>(null);
  useResolveWhenLeft(resolve);
  useMount(() => AnalyticsService.track(MODAL_EVENTS.MODAL_MESSAGE_VIEWED, MESSAGE));

  const window = useWindowDimensions();
  const width = Math.min(WIDTH, window.width * SHARE_OF_WINDOW);
  const room = window.height * SHARE_OF_WINDOW - TEXT_ROOM - margin;
  const height = Math.max(0, Math.min((width - 2 * margin) / aspectRatio, room));
  const side = Math.min(width * animationShare, height);
  return (
    <Modal ref={modal} hideCloseButton useKeyboardAwareScrollView cardStyle={{ width }}>
      <View
        style={[cls('aic jcc ovh'), margin > 0 && cls('br2'), { height, margin, marginBottom: 0 }]}
      >
        <Image source={background} style={cls('absolute-fill wp100 hp100 rm-cover')} />
        <Animation
          source={gift}
          duration={10000}
          loop={!isMotionReduced()}
          style={{ width: side, height: side }}
        />
      </View>
      <View style={cls('gutter')}>
        <Heading level={2} style={cls('tc mt2 f_ft1')}>
          {promotion.display_name}
        </Heading>
        <Text style={cls('f_b1 GREY_9 tc mt1 mb3')}>{bodyOf(promotion)}</Text>
        <PrimaryButton
          text={TEXT.START_SHOPPING_BUTTON_TEXT}
          onPress={() => {
            AnalyticsService.track(MODAL_EVENTS.MODAL_BUTTON_CLICKED, MESSAGE);
            void modal.current?.close();
          }}
        />
      </View>
    </Modal>
  );
}

const bodyOf = ({ display_description: text, valid_through_string: lastDay }: PromotionRecord) =>
  lastDay ? `${addPeriodIfNeeded(text)}${TEXT.EXPIRES_TEXT_STRING} ${lastDay}` : text;
