import {
  useCreateLoyaltyProgramMutation,
  useRemoveLoyaltyProgramMutation,
  useUpdateLoyaltyProgramMutation,
} from '../loyaltyMutations';
import type { LoyaltyFieldValue, LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

/** Joins, changes or leaves a program. `onSuccess` waits for the form that is still there. */
export function useMembershipChanges(
  programId: number | undefined,
  program: LoyaltyProgramRecord | undefined,
  onSuccess: () => void,
) {
  const creation = useCreateLoyaltyProgramMutation(programId);
  const update = useUpdateLoyaltyProgramMutation(programId);
  const removal = useRemoveLoyaltyProgramMutation(programId);
  const isBusy = creation.isLoading; // by any of the three

  const steps = { onSuccess: () => onSuccess() };

  function save(fields: LoyaltyFieldValue[]) {
    if (!program?.loyalty_type_id) return;
    const { id, identifier, loyalty_type_id } = program;
    const payload = { loyalty_type_id, loyalty_field_values_attributes: fields };
    if (identifier) update.mutate({ ...payload, id }, steps);
    else creation.mutate(payload, steps);
  }

  function remove() {
    if (program) removal.mutate(program.id, steps);
  }

  return { isBusy, save, remove };
}
