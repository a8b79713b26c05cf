import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import type { LoyaltyProgramPayload, LoyaltyProgramRecord } from './LoyaltyProgramRecord';

interface Programs {
  current_programs?: LoyaltyProgramRecord[];
  available_programs?: LoyaltyProgramRecord[];
}

/** The programs that the customer has joined, then those that they may join. */
export async function getLoyaltyPrograms() {
  const { body } = await fetchWithAuth<Programs>(ENDPOINT.LOYALTY_PROGRAMS);
  const { current_programs, available_programs } = body;
  return current_programs ? [...current_programs, ...(available_programs ?? [])] : [];
}

async function send(method: string, url: string, payload?: object) {
  const { body } = await fetchWithAuth<unknown>(url, { method, body: JSON.stringify(payload) });
  return body;
}
const urlOf = (id: number) => fillPath(ENDPOINT.DELETE_UPDATE_LOYALTY_PROGRAM, id);

export const createLoyaltyProgram = (payload: LoyaltyProgramPayload) =>
  send('POST', ENDPOINT.LOYALTY_PROGRAMS, payload);
export const updateLoyaltyProgram = (payload: LoyaltyProgramPayload & { id: number }) =>
  send('PATCH', urlOf(payload.id), payload);
export const removeLoyaltyProgram = (id: number) => send('DELETE', urlOf(id));
