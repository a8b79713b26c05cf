/** Capitals make no difference. An account without an address equals none, not even an empty one. */
export const isSameEmail = (typed: string, email: string) =>
  typed !== '' && typed.toLowerCase() === email.toLowerCase();
