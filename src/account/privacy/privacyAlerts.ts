import { showOkAlert } from '../../components/overlays/alerts';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { showAlert } from '../../platform/alert';
import { TEXT } from '../../text/TEXT';

/** Says why a request about the customer's data failed. Resolves when that has been read. */
export const privacyErrorAlert = (error: unknown) =>
  showOkAlert({
    title: TEXT.VIEW_MANAGE_DATA_REQUEST_ERROR,
    body: describeFailure(error),
    text: 'Ok',
    cancelable: false,
  });

export const deleteAccountConfirmation = () =>
  new Promise<boolean>((resolve) =>
    showAlert({
      title: TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_CONFIRM_TITLE,
      message: TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_CONFIRM_BODY,
      buttons: [
        {
          text: TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_CONFIRM_NO_TEXT,
          style: 'cancel',
          onPress: () => resolve(false),
        },
        {
          text: TEXT.VIEW_MANAGE_DATA_AND_PRIVACY_DELETE_ACCOUNT_CONFIRM_YES_TEXT,
          style: 'destructive',
          onPress: () => resolve(true),
        },
      ],
      options: { cancelable: false },
    }),
  );
