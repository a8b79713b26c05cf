import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { AccessibilityContext } from '../../components/accessibility/AccessibilityContext';
import { MessageBox } from '../../components/feedback/MessageBox';
import { Spinner } from '../../components/feedback/Spinner';
import { RowDivider } from '../../components/layout/RowDivider';
import { ActivityIndicatorOverlay } from '../../components/overlays/ActivityIndicatorOverlay';
import { showYesNoAlert } from '../../components/overlays/alerts';
import { useIsLasting } from '../../components/overlays/useIsLasting';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { AddCardRow } from '../AddCardRow';
import { deletePaymentMethod, fetchPaymentMethods } from '../paymentMethodsActions';
import {
  getIsSavingCard,
  getPaymentMethods,
  getPaymentMethodsFetching,
} from '../paymentMethodsSelectors';
import { useCreateNewCard } from '../useCreateNewCard';
import { NoCards } from './NoCards';
import { PaymentMethod } from './PaymentMethod';

/** The saved cards. One that has changed is deleted and entered anew. */
export function PaymentMethodsScreen() {
  useComponentTrace('PaymentMethodsScreen');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const cards = useSelector(getPaymentMethods);
  const isBusy = useSelector(getPaymentMethodsFetching);
  const isSaving = useSelector(getIsSavingCard);
  const createNewCard = useCreateNewCard();
  // Before the first paint, so that what an earlier visit left does not flash.
  useLayoutEffect(() => void dispatch(fetchPaymentMethods()), [dispatch]);

  const add = () => void createNewCard();
  const askDelete = (cardId: number) =>
    showYesNoAlert({
      title: TEXT.PAYMENTS_DELETE_ALERT_TITLE,
      body: TEXT.PAYMENTS_DELETE_ALERT_BODY,
      yesCallBack: () => dispatch(deletePaymentMethod(cardId)),
    });
  const hasCards = cards.length > 0;
  const showsCards = hasCards && !isBusy;
  const isUpdating = hasCards ? isBusy : isSaving;
  // What had the focus went with the list: after the overlay the screen begins anew.
  const { focus } = use(AccessibilityContext);
  useEffect(() => (isUpdating ? focus : undefined), [isUpdating, focus]);
  const isLasting = useIsLasting(isUpdating);
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.VIEW_ACCOUNT_PAYMENT}
        onDismiss={() => navigation.goBack()}
      />
      <PageFlatList
        data={showsCards ? cards : []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PaymentMethod paymentMethod={item} onDelete={askDelete} />}
        ItemSeparatorComponent={RowDivider}
        ListEmptyComponent={isUpdating ? isLasting ? <Spinner /> : null : <NoCards onAdd={add} />}
        ListFooterComponent={showsCards ? <Footer onAdd={add} /> : null}
        initialNumToRender={5}
        maxToRenderPerBatch={4}
        updateCellsBatchingPeriod={70}
        windowSize={7}
      />
      <ActivityIndicatorOverlay
        visible={isUpdating}
        textContent={TEXT.VIEW_PAYMENT_METHODS_UPDATING_PAYMENT_INFORMATION}
      />
    </Page>
  );
}

const Footer = ({ onAdd }: { onAdd: () => void }) => (
  <>
    <RowDivider />
    <AddCardRow text={TEXT.VIEW_PAYMENT_METHODS_ADD_CARD} onPress={onAdd} />
    <MessageBox text={TEXT.VIEW_PAYMENT_METHODS_INFO} style={cls('ma3')} />
  </>
);
