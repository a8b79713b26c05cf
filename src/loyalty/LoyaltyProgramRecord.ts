/** One input of a program, like the number of its card. What else the server puts in goes back unchanged. */
export interface LoyaltyFieldValue {
  key: string;
  name: string;
  value?: string | null;
  /** "number", "phone" or "tel"; every other is a text. */
  field_type: string;
  barcode_scannable?: boolean;
}

/** A retailer's rewards program, as the server sends it. */
export interface LoyaltyProgramRecord {
  id: number;
  name: string;
  /** The customer's number in it. They have joined exactly when it is not empty. */
  identifier?: string | null;
  /** Without it the program cannot be edited. */
  loyalty_type_id?: number;
  store: { id: number; name: string; circular_image_url: string };
  /** Its first link is the program's web page. */
  description_html?: string | null;
  loyalty_field_values: LoyaltyFieldValue[];
  /** Why to join, in a line. */
  callout_text: string;
}

/** What joining sends; a change sends the program's `id` as well. */
export interface LoyaltyProgramPayload {
  loyalty_type_id: number;
  loyalty_field_values_attributes: LoyaltyFieldValue[];
}
