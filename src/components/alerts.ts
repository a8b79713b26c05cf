/*
 * Turns an alert that reports through callbacks into promises that can be awaited. Each way out,
 * button or dismissal, has to settle the promise, or the caller would wait forever.
 */
import { showAlert } from '../platform/alert';
import { TEXT } from '../text/TEXT';

interface Message {
  title: string;
  body?: string;
}

/** Resolves when the message has been read. */
export const showOkAlert = ({ title, body }: Message) =>
  new Promise<void>((resolve) =>
    showAlert({
      title,
      message: body,
      buttons: [{ text: 'OK', onPress: () => resolve() }],
      options: { cancelable: true, onDismiss: resolve },
    }),
  );

/** Resolves with the answer; whoever dismisses the question means no. */
export const askQuestion = ({ title, body, yes }: Message & { yes: string }) =>
  new Promise<boolean>((resolve) => {
    // Shared by the cancel button and dismissal; should both fire, the second call changes
    // nothing.
    const refuse = () => resolve(false);
    showAlert({
      title,
      message: body,
      buttons: [
        { text: TEXT.CANCEL, style: 'cancel', onPress: refuse },
        { text: yes, onPress: () => resolve(true) },
      ],
      options: { cancelable: true, onDismiss: refuse },
    });
  });
