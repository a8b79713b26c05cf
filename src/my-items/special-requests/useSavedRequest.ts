import { useMutation } from '@tanstack/react-query';
import { useId, useRef, useState } from 'react';
import { showFailureAlert } from '../../components/overlays/alerts';
import { isGone } from '../../net/callApi';
import { SessionOver } from '../../state/SessionOver';
import { getSpecialRequestById, type SpecialRequestRecord } from '../SpecialRequestRecord';
import { useSpecialRequests } from '../useSpecialRequests';

/** What is to be done before the form shows the record. */
type OnSaved = (saved: SpecialRequestRecord, former?: SpecialRequestRecord) => Promise<void>;

/**
 * The server's side of one form. Its changes are sent one after the other, so that only the first save creates a
 * request. Each says whether the server has agreed; the customer has been told if not.
 */
export function useSavedRequest(id: number | undefined) {
  const { results, createSpecialRequest, updateSpecialRequest, deleteSpecialRequest } =
    useSpecialRequests();
  const [record, setRecord] = useState(() => getSpecialRequestById(results, id));
  /** For a change whose turn comes before the next drawing. */
  const latest = useRef(record);
  const { mutateAsync, isPending: isSaving } = useMutation({
    scope: { id: `special request ${useId()}` },
    mutationFn: (change: () => Promise<unknown>) => change(),
  });
  const inTurn = (change: () => Promise<unknown>) =>
    mutateAsync(change).then(() => true, tellFailure);

  /** It answers for whoever presses again meanwhile, too. */
  const underWay = useRef<{ description: string; outcome: Promise<boolean> }>(undefined);
  function save(description: string, onSaved: OnSaved) {
    if (underWay.current?.description === description) return underWay.current.outcome;
    const outcome = inTurn(async () => {
      const former = latest.current;
      if (former?.description === description) return;
      const create = () => createSpecialRequest(description);
      const { body } = await (former
        ? updateSpecialRequest({ ...former, description }).catch((error) => {
            if (isGone(error)) return create();
            throw error;
          })
        : create());
      latest.current = body;
      await onSaved(body, former);
      setRecord(body);
    }).finally(() => (underWay.current = undefined));
    underWay.current = { description, outcome };
    return outcome;
  }

  const remove = () => inTurn(async () => latest.current && deleteSpecialRequest(latest.current));

  return { record, isSaving, save, remove };
}

export function tellFailure(error: unknown) {
  if (!(error instanceof SessionOver)) void showFailureAlert();
  return false;
}
