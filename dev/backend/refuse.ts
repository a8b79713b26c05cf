/** Ends a request with another status than 200. */
export class OtherStatus extends Error {
  constructor(
    readonly status: number,
    readonly body?: unknown,
  ) {
    super(`Answered with ${status}`);
  }
}

const MESSAGES: Record<number, string> = {
  401: 'This request is unauthorized.',
  403: 'This belongs to somebody else.',
  404: 'Not found.',
  500: 'Something went wrong. Please try again.',
};

/** `throw refuse(402, 'Your card was declined.')` */
export const refuse = (status: number, message = MESSAGES[status] ?? MESSAGES[500]) =>
  new OtherStatus(status, { error: { message } });

/** `throw refuseField('zip_code', 'is not served yet')`, without full stops: the app makes blanks of them. */
export const refuseField = (field: string, message: string) =>
  new OtherStatus(422, { errors: { [field]: [message] } });
