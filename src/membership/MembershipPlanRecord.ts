/** The customer's subscription, as the server sends it. */
export interface MembershipPlanRecord {
  id: string | number;
  status: string;
}
