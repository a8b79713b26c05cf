/** Money that the server takes off the next orders by itself. */
export interface CreditRecord {
  id: number;
  /** Its title. */
  credit_type: string;
  /** In dollars. */
  amount_remaining: number;
  expiration?: string | null;
  created_at: string;
}

/** The credits that were earned at one moment, which is the title. */
export interface CreditSection {
  title: string;
  data: CreditRecord[];
}
