import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../components/feedback/MessageBox';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton, HeaderCloseButton } from '../../components/page-header/HeaderBackButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { COLUMN } from '../../components/page/PageContext';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import { SCREEN_NAMES } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { updateOrderRating } from '../ordersActions';
import {
  getCustomFeedback,
  getHasRatingError,
  getOrderById,
  getOrderProgress,
} from '../ordersSelectors';
import { useShopper } from '../shopper/useShopper';
import { ShopperImage } from '../ShopperImage';
import { ReceiptButton } from '../simple-receipt/ReceiptButton';
import { CommentBlock } from './CommentBlock';
import { OrderRatingReasonsV2 } from './OrderRatingReasonsV2';
import { chosenReasons, headerFor, reasonsFor } from './ratingReasons';
import { StarQuestion } from './StarQuestion';
import { useAfterRating } from './useAfterRating';

/** Stars for the shopper, the reasons for them, stars for the service, and a comment. */
export function OrderRating() {
  const { params } = useRoute<RouteProp<Routes, 'OrderRating'>>();
  const orderId = params?.orderId;
  const isFromOrder =
    usePreviousRouteName() === SCREEN_NAMES.ORDER || Boolean(params?.fromOrderReceipt);
  const dispatch = useDispatch();
  const close = useRemoveRoute();
  const order: Partial<OrderRecord> = useSelector(getOrderById(orderId)) ?? {};
  const shopper = useShopper(order);
  const comments = useSelector(getCustomFeedback(orderId));
  const hasError = useSelector(getHasRatingError(orderId));
  const { isRating } = useSelector(getOrderProgress(orderId));
  const { goOn, tellOfOther } = useAfterRating(orderId, isFromOrder);

  const [stars, setStars] = useState(order.shopper_rating?.rating ?? 0);
  /** The way on may take a moment, and the server takes no second rating. */
  const [isTaken, setIsTaken] = useState(false);
  const isSaving = isRating || isTaken;
  const [larkoRating, setLarkoRating] = useState(order.larko_rating);
  const [selection, setSelection] = useState(
    () => new Map(order.shopper_rating?.tags?.map(({ id }) => [id, true])),
  );

  function submit() {
    const tags = chosenReasons(selection, stars);
    const successCallback = () => {
      setIsTaken(true);
      void goOn(stars, tags);
    };
    const rating = { orderId, orderRating: stars, larkoRating, tags, comments };
    dispatch(updateOrderRating({ ...rating, successCallback, tooLateCallback: tellOfOther }));
  }

  const LeaveButton = order.tippable || isFromOrder ? HeaderBackButton : HeaderCloseButton;
  return (
    <Page testID="shopperRatingScreen">
      <PageHeader>
        <HeaderLeft>
          <LeaveButton onPress={close} />
        </HeaderLeft>
        <ReceiptButton orderId={orderId} />
      </PageHeader>
      {/* Above what scrolls: "Submit" is pressed at the far end of it. */}
      {hasError && (
        <View role="alert" style={[cls('gutter-h pv2'), COLUMN]}>
          <MessageBox type={MESSAGE_BOX_VARIANTS.ALERT} text={TEXT.RATING_ERROR} />
        </View>
      )}
      <PageScrollView isSaving={isSaving} contentContainerStyle={cls('gutter')}>
        <View style={cls('aic mb3')}>
          <ShopperImage {...shopper.picture} />
        </View>
        <StarQuestion
          level={1}
          question={format(TEXT.MOBILE_RATE_PROMPT, shopper.nameInSentence)}
          starA11yLabel={TEXT.SHOPPER_STAR_A11Y_LABEL}
          rating={stars}
          onRate={setStars}
        />
        {stars > 0 && (
          <OrderRatingReasonsV2
            ratingReasons={reasonsFor(stars)}
            ratingHeaderText={headerFor(stars)}
            orderRating={selection}
            onReasonChanged={({ id }) => setSelection((all) => new Map(all).set(id, !all.get(id)))}
          />
        )}
        <VerticalDividerLine style={RULE} />
        {isLarkoApp && (
          <>
            <StarQuestion
              level={2}
              question={TEXT.RATE_LARKO_TEXT}
              starA11yLabel={TEXT.LARKO_STAR_A11Y_LABEL}
              rating={larkoRating}
              onRate={setLarkoRating}
            />
            <VerticalDividerLine style={RULE} />
          </>
        )}
        <CommentBlock orderId={orderId} comment={comments} />
      </PageScrollView>
      <PageFooterCTA
        testID="shopperRatingSubmit"
        text={TEXT.MOBILE_SUBMIT}
        disabled={!stars}
        isInProgress={isSaving}
        onPress={submit}
      />
    </Page>
  );
}
const RULE = { marginVertical: 24 };
