import { useDispatch, useSelector } from 'react-redux';
import type { NewAddress } from '../addresses/CustomerAddress';
import { useCurrentAddress } from '../addresses/useCurrentAddress';
import { showOkAlert } from '../components/overlays/alerts';
import { COLORS } from '../components/theme/colors';
import { duringSession } from '../net/duringSession';
import {
  CANCELLED_BY_USER,
  type CardFormParams,
  cardService,
} from '../platform/stand-ins/cardService';
import { TEXT } from '../text/TEXT';
import { getEmail, getName } from '../user/userSelectors';
import { addPaymentMethod, type NewCardOptions } from './paymentMethodsActions';

/** Opens the card service's form and saves the card. The promise ends with the form; the callbacks tell how saving went. */
export function useCreateNewCard() {
  const dispatch = useDispatch();
  const userName = useSelector(getName);
  const userEmail = useSelector(getEmail);
  const currentAddress = useCurrentAddress();

  return ({ isDefault, onSuccess, onFailure }: NewCardOptions = {}) => {
    const params = getCardFormParams({ userEmail, userName, currentAddress });
    // A card must not go to whoever has signed in since the form opened.
    return duringSession()(cardService.openCardForm(params)).then(
      ({ tokenId: token, lastDigits }) =>
        void dispatch(addPaymentMethod({ isDefault, token, lastDigits, onSuccess, onFailure })),
      ({ message }: Error) => {
        if (message !== CANCELLED_BY_USER)
          void showOkAlert({ title: TEXT.VIEW_NEW_PAYMENT_METHOD_ERROR_TITLE, body: message });
      },
    );
  };
}

const getCardFormParams = ({
  userEmail,
  userName,
  currentAddress: { street1, street2, city, state, zip_code },
}: {
  userEmail: string;
  userName: string;
  currentAddress: Partial<NewAddress>;
}): CardFormParams => ({
  theme: {
    primaryBackgroundColor: COLORS.WHITE,
    secondaryBackgroundColor: COLORS.WHITE,
    primaryForegroundColor: COLORS.GREY_9,
    secondaryForegroundColor: isLarkoApp ? COLORS.TEAL : COLORS.PRIMARY,
    accentColor: COLORS.SECONDARY,
    errorColor: COLORS.RED,
  },
  smsAutofillDisabled: true,
  requiredBillingAddressFields: 'full',
  billingAddress: {
    name: userName,
    line1: street1,
    line2: street2 || undefined,
    city,
    state,
    country: 'US',
    postalCode: zip_code,
    email: userEmail,
  },
});
