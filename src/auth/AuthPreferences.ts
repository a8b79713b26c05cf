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
