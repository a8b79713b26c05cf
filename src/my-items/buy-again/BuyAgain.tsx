import { useRef } from 'react';
import { MY_ITEMS_EVENTS } from '../../analytics/vocabulary';
import { MY_ITEMS_TAB_ROUTES } from '../../config/constants';
import { MyItemsPage } from '../MyItemsPage';

export function BuyAgain() {
  const list = useRef(null);
  return (
    <MyItemsPage
      title={MY_ITEMS_TAB_ROUTES.BUY_AGAIN}
      tabName={MY_ITEMS_EVENTS.BUY_AGAIN_NAVIGATED_TO}
      list={list}
    >
      {null}
    </MyItemsPage>
  );
}
