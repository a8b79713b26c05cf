/** The customer's subscription, as the server sends it. */
export interface MembershipPlanRecord {
  id: string | number;
  /** Only a free trial is told apart from the others. */
  status: string;
  /** A cancellation is pending: the subscription runs to the end of what is paid. */
  cancel_at_period_end?: boolean;
  current_period_end?: string;
  trial_end?: string | null;
  /** Whoever cancels now gets all their money back. */
  refundable?: boolean;
  auth_source?: string;
  /** What was bought. Only the unlimited pass has it. */
  plan?: {
    id: string | number;
    interval?: string;
    /** In cents. */
    amount?: number | string;
    membership_code?: string;
    trial_period_days?: number;
  };
}
