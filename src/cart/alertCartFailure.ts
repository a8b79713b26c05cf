import { showOkAlert } from '../components/overlays/alerts';
import { TEXT } from '../text/TEXT';

export const alertCartFailure = () =>
  void showOkAlert({ title: TEXT.CART_BULK_ADD_ERROR_TITLE, body: TEXT.CART_BULK_ADD_ERROR_BODY });
