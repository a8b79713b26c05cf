import { logo } from '../answers/storeRecord';
import type { LoyaltyProgram } from '../records/offers';
import type { Account, World } from '../world';
import type { KeptProgram } from './kept';

/** A loyalty program as this customer has it: joined ones have an `identifier`. */
export function programRecord(
  world: World,
  customer: Account,
  { store_id, fields, ...program }: KeptProgram,
): LoyaltyProgram {
  const store = world.stores[store_id]!;
  const filled = customer.loyalty?.[program.id];
  const values = fields.map((field) => ({ ...field, value: filled?.[field.key] ?? '' }));
  const identifier = values[0]!.value;
  return {
    ...program,
    program_id: program.id,
    identifier,
    loyalty_identifier: identifier,
    store: { id: store.id, name: store.name, circular_image_url: logo(store) },
    loyalty_field_values: values,
  };
}
