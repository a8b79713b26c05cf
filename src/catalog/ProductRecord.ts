/** A product of the customer's store. */
export interface ProductRecord {
  id: number;
  name: string;
}
