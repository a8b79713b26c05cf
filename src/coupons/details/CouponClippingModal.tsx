/*
 * Shows a coupon's title and description over a footer with the clip button. The route gives only
 * the `coupon_id`; the texts come from the store and fill in when the coupon arrives there. A
 * press dispatches the clip and closes the modal without waiting for the answer.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsWide } from '../../components/layout/useIsWide';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { clipCouponAction } from '../couponsActions';
import { getCouponById } from '../couponsSelectors';
import { ClipButton } from './ClipButton';

/** A coupon's whole text, and the button that clips it. A link may open it before the wallet has the coupon. */
export function CouponClippingModal() {
  const { coupon_id } = useRoute<RouteProp<Routes, 'CouponClippingModal'>>().params ?? {};
  // The selector's result is destructured directly, so it has to be an object even for an unknown
  // or absent id. The default title stands in only while `indicatorTitle` is undefined.
  const { indicatorTitle = TEXT.COUPON, description } = useSelector(getCouponById(coupon_id));
  const dispatch = useDispatch();
  const isWide = useIsWide();
  const modal = useRef<ModalHandle>(null);
  // Only the id is sent, so a coupon that the wallet still lacks can be clipped too. Without an id
  // the press just closes the modal.
  const clip = () => {
    if (coupon_id) dispatch(clipCouponAction({ coupon_id }));
    void modal.current?.close();
  };
  return (
    <Modal
      ref={modal}
      useKeyboardAwareScrollView
      footer={
        <View style={cls(isWide ? 'pa4' : 'pa3')}>
          <ClipButton style={cls(isWide ? 'b2 wp50 asc' : 'b2')} onPress={clip} />
        </View>
      }
    >
      <View style={cls(isWide ? 'ph4' : 'ph3')}>
        <Heading level={2} style={cls('f_ft1 tc')}>
          {indicatorTitle}
        </Heading>
        {!!description && <Text style={cls('f_b2 GREY_8 tc mt2')}>{description}</Text>}
      </View>
    </Modal>
  );
}
