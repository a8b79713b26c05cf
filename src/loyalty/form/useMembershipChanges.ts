import { useDispatch } from 'react-redux';
import { CHECKOUT_EVENTS } from '../../analytics/vocabulary';
import { checkoutErrorEvent } from '../../checkout/newOrderActions';
import { showOkAlert } from '../../components/overlays/alerts';
import type { ApiError } from '../../net/callApi';
import { displayLarkoAPIError } from '../../net/displayLarkoAPIError';
import { TEXT } from '../../text/TEXT';
import {
  useCreateLoyaltyProgramMutation,
  useRemoveLoyaltyProgramMutation,
  useUpdateLoyaltyProgramMutation,
} from '../loyaltyMutations';
import type { LoyaltyFieldValue, LoyaltyProgramRecord } from '../LoyaltyProgramRecord';

/** Joins, changes or leaves a program, and says so when that fails. */
export function useMembershipChanges(
  program: LoyaltyProgramRecord | undefined,
  onSuccess: () => void,
) {
  const dispatch = useDispatch();
  const creation = useCreateLoyaltyProgramMutation();
  const update = useUpdateLoyaltyProgramMutation();
  const removal = useRemoveLoyaltyProgramMutation();
  const isBusy = creation.isLoading || update.isLoading || removal.isLoading;

  const steps = {
    onSuccess: () => onSuccess(),
    onError(error: ApiError) {
      const reason = error.body ?? error; // without a network there is no body
      void showOkAlert({ title: TEXT.LOYALTY_REWARDS_ERROR, body: displayLarkoAPIError(reason) });
      dispatch(checkoutErrorEvent(CHECKOUT_EVENTS.REWARDS_STEP, reason));
    },
  };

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
