import { showAlert } from '../../platform/alert';
import { untilWorkOrSessionEnds, whileSessionLasts } from '../../state/inSession';
import { TEXT } from '../../text/TEXT';

interface OkAlert {
  title?: string;
  body?: string;
  text?: string;
  onPress?: (...args: unknown[]) => void;
  /** A press beside it closes it, without `onPress`. */
  cancelable?: boolean;
}
/** Resolves when the message has been read. */
export const showOkAlert = ({ title, body, text = 'OK', onPress, cancelable }: OkAlert) =>
  new Promise<void>((resolve) => {
    const press = (...args: unknown[]) => {
      resolve();
      onPress?.(...args);
    };
    const options = { cancelable, onDismiss: resolve };
    showAlert({ title, message: body, buttons: [{ text, onPress: press }], options });
  });

let isFailureOpen = false;
/** "Something went wrong". Changes that fail while it is open share it. */
export async function showFailureAlert() {
  if (isFailureOpen) return;
  isFailureOpen = true;
  await untilWorkOrSessionEnds(
    showOkAlert({ title: TEXT.CART_BULK_ADD_ERROR_TITLE, body: TEXT.CART_BULK_ADD_ERROR_BODY }),
  );
  isFailureOpen = false;
}

interface YesNoAlert {
  title?: string;
  body?: string;
  yesText?: string;
  noText?: string;
  yesCallBack?: () => void;
  noCallBack?: () => void;
  cancelable?: boolean;
}
/** A question that a sign-out has overtaken is answered in vain. */
export const showYesNoAlert = ({ yesCallBack = NOOP, ...question }: YesNoAlert) =>
  ask({ ...question, yesCallBack: whileSessionLasts(yesCallBack) });

/** Asks yes or no from a saga: `yield* call(sagaYesNoAlert, {...})` is the answer. Closed without one it means no. */
export const sagaYesNoAlert = (question: Omit<YesNoAlert, 'yesCallBack' | 'noCallBack'>) =>
  new Promise<boolean>((resolve) => {
    const refuse = () => resolve(false);
    ask({ ...question, yesCallBack: () => resolve(true), noCallBack: refuse }, refuse);
  });

function ask(question: YesNoAlert, onDismiss?: () => void) {
  const { title, body, yesText = 'Yes', noText = 'No', cancelable = false } = question;
  const buttons = [
    { text: noText, onPress: question.noCallBack },
    { text: yesText, onPress: question.yesCallBack },
  ];
  showAlert({ title, message: body, buttons, options: { cancelable, onDismiss } });
}
