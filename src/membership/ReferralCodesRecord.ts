/** A customer's own code, and what is offered for passing it on. */
export interface ReferralCodesRecord {
  code?: string;
  /** Only the first campaign counts. */
  urls?: ReferralCampaign[];
}

export interface ReferralCampaign {
  /** The credit for each friend, in whole dollars. */
  amount?: number | string;
  name?: string;
  subtitle?: string;
  description?: string;
  share_subject?: string;
  share_message?: string;
  url?: string;
  terms_title?: string;
  terms_part_1?: string;
  terms_part_2?: string;
  terms_disclaimer?: string;
}

export const campaignOf = (codes?: ReferralCodesRecord | null) => codes?.urls?.[0];
