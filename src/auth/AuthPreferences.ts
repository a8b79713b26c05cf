import { TWO_FACTOR_AUTH_STATUSES } from '../config/constants';

/** Where codes go to. */
export interface AuthChannel {
  id: number;
  /** "email" is the only one there is so far. */
  type: string;
  value: string;
  default: boolean;
}
export interface AuthPreferences {
  /** "sso" after a social sign-in. */
  session_type: string;
  mfa: {
    /** "pending" until the first code has come back. */
    status: 'off' | 'pending' | 'on';
    channels: AuthChannel[];
  };
}
export const getDefaultChannel = (channels: AuthChannel[]) =>
  channels.find((channel) => channel.default);

/** Where the first code for this address has gone to. After a change of it, the pending channel is still the old one. */
export function getPendingChannel({ status, channels }: AuthPreferences['mfa'], email: string) {
  const channel = getDefaultChannel(channels);
  const isCurrent = channel?.value.toLowerCase() === email.toLowerCase();
  return status === TWO_FACTOR_AUTH_STATUSES.PENDING && isCurrent ? channel : undefined;
}
