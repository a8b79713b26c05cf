import type { ErrorBody } from '../../net/callApi';

/** An account of a provider that the customer has chosen. */
export interface SocialAccount {
  /** Proves it to our servers. */
  token: string;
  /**
   * Of whom Larko does not know yet, and said so with `refusal`. Nothing when they will not say; the provider may
   * keep the name or the address to itself.
   */
  getOwner: (refusal?: ErrorBody) => Promise<{ name: string; email?: string } | undefined>;
}
export const fullName = (...names: (string | null | undefined)[]) =>
  names.filter(Boolean).join(' ');
