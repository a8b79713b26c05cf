import { showOkAlert } from '../../components/overlays/alerts';
import { showAlert } from '../../platform/alert';
import { TEXT } from '../../text/TEXT';

export const askToSaveChanges = (answers: { onSave: () => void; onDiscard: () => void }) =>
  showAlert({
    title: TEXT.VIEW_SPECIAL_REQUEST_SAVE_CHANGES_ALERT_TITLE,
    message: TEXT.VIEW_SPECIAL_REQUEST_SAVE_CHANGES_ALERT_BODY,
    buttons: [
      {
        text: TEXT.VIEW_SPECIAL_REQUEST_SAVE_CHANGES_ALERT_SAVE,
        style: 'cancel',
        onPress: answers.onSave,
      },
      { text: TEXT.VIEW_SPECIAL_REQUEST_SAVE_CHANGES_ALERT_DELETE, onPress: answers.onDiscard },
    ],
    options: { cancelable: true },
  });

export const askToDelete = (onDelete: () => void) =>
  showAlert({
    title: TEXT.VIEW_SPECIAL_REQUEST_DELETE_TITLE,
    message: TEXT.VIEW_SPECIAL_REQUEST_DELETE_BODY,
    buttons: [
      { text: TEXT.CANCEL, style: 'cancel' },
      { text: TEXT.DELETE, onPress: onDelete },
    ],
    options: { cancelable: true },
  });

export const refuseToDelete = () =>
  void showOkAlert({
    title: TEXT.VIEW_SPECIAL_REQUEST_UNABLE_TO_REMOVE_TITLE,
    body: TEXT.VIEW_SPECIAL_REQUEST_UNABLE_TO_REMOVE_BODY,
  });
