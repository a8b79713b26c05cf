import { isGone } from '../net/callApi';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import {
  DeleteConfig,
  GetConfig,
  PatchConfig,
  PostConfig,
  type RequestConfig,
} from '../net/RequestConfig';
import { sendChange } from '../net/settle';
import type { LoyaltyProgramPayload, LoyaltyProgramRecord } from './LoyaltyProgramRecord';

interface Programs {
  current_programs?: LoyaltyProgramRecord[] | null;
  available_programs?: LoyaltyProgramRecord[] | null;
}

/** The programs that the customer has joined, then those that they may join. */
export async function getLoyaltyPrograms() {
  const { body } = await fetchWithAuth<Programs>(ENDPOINT.LOYALTY_PROGRAMS);
  const { current_programs, available_programs } = body;
  if (current_programs === undefined) return [];
  return [...(current_programs ?? []), ...(available_programs ?? [])];
}

/** `isMade` is asked about the programs that the customer has joined. */
const change = (request: RequestConfig, isMade: (joined: LoyaltyProgramRecord[]) => boolean) =>
  sendChange<unknown, Programs>(request, {
    read: GetConfig({ endpoint: ENDPOINT.LOYALTY_PROGRAMS }),
    find: ({ current_programs }) => isMade(current_programs ?? []) || undefined,
  });
/** With these very values: the customer may have joined before, by another form. */
const isHeld =
  ({ loyalty_type_id, loyalty_field_values_attributes: sent }: LoyaltyProgramPayload) =>
  (joined: LoyaltyProgramRecord[]) => {
    const stored = joined.find((program) => program.loyalty_type_id === loyalty_type_id);
    return sent.every(({ key, value }) =>
      stored?.loyalty_field_values.some((field) => field.key === key && field.value === value),
    );
  };
const endpointOf = (id: number) => fillPath(ENDPOINT.DELETE_UPDATE_LOYALTY_PROGRAM, id);

export const createLoyaltyProgram = (payload: LoyaltyProgramPayload) =>
  change(PostConfig({ endpoint: ENDPOINT.LOYALTY_PROGRAMS, payload }), isHeld(payload));

export const updateLoyaltyProgram = (payload: LoyaltyProgramPayload & { id: number }) =>
  change(PatchConfig({ endpoint: endpointOf(payload.id), payload }), isHeld(payload));

export const removeLoyaltyProgram = (id: number) =>
  change(DeleteConfig({ endpoint: endpointOf(id) }), (joined) =>
    joined.every((program) => program.id !== id),
  ).catch((error: unknown) => {
    if (!isGone(error)) throw error;
  });
