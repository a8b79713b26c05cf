import {
  useCreateLoyaltyProgramMutation,
  useRemoveLoyaltyProgramMutation,
  useUpdateLoyaltyProgramMutation,
} from '../loyaltyMutations';
import type { LoyaltyFieldValue, LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

/** Joins, changes or leaves a program. `onSuccess` waits for the form that is still there. */
export function useMembershipChanges(
  program: LoyaltyProgramRecord | undefined,
  onSuccess: () => void,
) {
  const creation = useCreateLoyaltyProgramMutation();
  const update = useUpdateLoyaltyProgramMutation();
  const removal = useRemoveLoyaltyProgramMutation();
  const isBusy = creation.isLoading || update.isLoading || removal.isLoading;

  const steps = { onSuccess: () => onSuccess() };

  function save(fields: LoyaltyFieldValue[]) {
    if (!program?.loyalty_type_id || isBusy) return;
    const { id, identifier, loyalty_type_id } = program;
    const payload = { loyalty_type_id, loyalty_field_values_attributes: fields };
    if (identifier) update.mutate({ ...payload, id }, steps);
    else creation.mutate(payload, steps);
  }

  function remove() {
    if (program && !isBusy) removal.mutate(program.id, steps);
  }

  return { isBusy, save, remove };
}
