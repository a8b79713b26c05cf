/** The customer's subscription, as the server sends it. */
export interface MembershipPlanRecord {
  id: string | number;
  status: string;
  /** A cancellation is pending: the subscription runs to the end of what is paid. */
  cancel_at_period_end?: boolean;
  /** What was bought. Only the unlimited pass has it. */
  plan?: { id: string | number };
}
