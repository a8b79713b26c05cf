/** Holds the place of `ReferralShare`, which takes none until referrals are offered. */
export const ReferralShareSkeleton = () => null;
