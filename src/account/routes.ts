import { AccountDetails } from './details/AccountDetails';
import { Account } from './menu/Account';
import { DataAndPrivacy } from './privacy/DataAndPrivacy';
import { ManageDataAndPrivacy } from './privacy/ManageDataAndPrivacy';
import { RequestConfirmation } from './privacy/RequestConfirmation';

export const accountScreens = {
  AccountDetails: () => AccountDetails,
};
export const accountStackScreens = {
  Account: () => Account,
  EditAccount: () => AccountDetails,
  DataAndPrivacy: () => DataAndPrivacy,
  ManageDataAndPrivacy: () => ManageDataAndPrivacy,
  RequestConfirmation: () => RequestConfirmation,
};
