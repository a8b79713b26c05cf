/** The place of the banner that invites friends, at the foot of an order. Empty until referrals are offered. */
export const ReferralShare = () => null;
