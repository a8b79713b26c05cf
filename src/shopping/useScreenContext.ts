import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ORDER_CONTEXT } from '../config/constants';
import { setOpenOrder } from '../orders/ordersActions';
import { getOpenOrderId } from '../orders/ordersSelectors';
import { store } from '../state/store';
import { setContext, type ShoppingContext } from './contextActions';
import { getCurrentContext } from './contextSelectors';

/**
 * What product controls change whenever this screen has the focus. A link opens it above any other screen: back
 * there, they change what they did before.
 */
export function useScreenContext(context: ShoppingContext) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [found] = useState(() => ({
    context: getCurrentContext(store.getState()),
    orderId: getOpenOrderId(store.getState()),
  }));

  useLayoutEffect(() => {
    if (isFocused) store.dispatch(setContext(context));
  }, [isFocused, context]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (found.context === ORDER_CONTEXT.ORDER && found.orderId)
          store.dispatch(setOpenOrder(found.orderId));
        store.dispatch(setContext(found.context));
      }),
    [navigation, found],
  );
}
