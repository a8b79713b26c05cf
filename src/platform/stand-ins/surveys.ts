import { tell } from './told';

/** For example the name "onInterceptDisplayed": an invitation shows. */
export interface InterceptEvent {
  name: string;
}
let notify: ((event: InterceptEvent) => void) | undefined;

/** Stands in for the feedback surveys, which never invite anybody by themselves: `display` does it for them. */
export const surveys = {
  /** Fails with a number in front of the message: "(10011) No internet connection available". */
  initialize: async (token: string): Promise<unknown> => tell('surveys', 'initialize', token),
  enableIntercept: () => tell('surveys', 'enableIntercept'),
  setInterceptCallback: (callback: (event: InterceptEvent) => void) => {
    notify = callback;
  },
  /** What decides who is invited. */
  setCustomParameters: (parameters: object) =>
    tell('surveys', 'setCustomParameters', { ...parameters }),
  display: () => notify?.({ name: 'onInterceptDisplayed' }),
};
