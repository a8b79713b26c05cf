/*
 * Holds the calls to the experiments server, with separate paths for visitors and customers. Each
 * goes through `ask`, which waits for the headers, sends the request and turns a failed answer
 * into an `Error` with a readable message.
 */
import { exchange } from '../../net/sendRequest';
import type { Experiments } from './ExperimentEligibility';
import type { Subject } from './Subject';

/** Says who asks: by the customer's token, else by id. */
async function buildHeaders({ configuration, isVisitor, anonymousId }: Subject) {
  // A visitor sends its id even beside a token; a customer sends one only when there is no token.
  const token = await configuration.getAuthToken();
  return {
    'content-type': 'application/json',
    ...(token && { Authorization: `Bearer ${token}` }),
    ...((isVisitor || !token) && {
      'x-user-type': isVisitor ? 'Anonymous' : 'Customer',
      'x-user-id': isVisitor ? await anonymousId : String(configuration.userId),
    }),
  };
}

async function ask<B>(subject: Subject, method: string, path: string, body?: object) {
  // Stands before the `try`, so a failure to get the token or the id reaches the caller unchanged.
  const headers = await buildHeaders(subject);
  const request = { method, headers, body: body && JSON.stringify(body) };
  try {
    return await exchange<B>(subject.configuration.baseUrl + path, request);
  } catch (thrown) {
    // Anything else that is thrown is read as the response itself: a 503 without a status text
    // becomes "Status 503".
    if (thrown instanceof Error) throw thrown;
    const { status, statusText } = thrown as Response;
    throw new Error(
      status === 401 ? 'This request is unauthorized.' : statusText || `Status ${status}`,
    );
  }
}

export async function fetchExperiments(subject: Subject) {
  const path = subject.isVisitor ? '/anonymous_users/eligibility' : '/eligibility';
  const { body, headers } = await ask<{ data?: Experiments }>(subject, 'GET', path);
  if (!body.data) throw new Error('The answer holds no experiments');
  // An answer without the header may be kept, too.
  return { experiments: body.data, mayBeKept: headers.get('cache-control') !== 'no-cache' };
}

export const enterExperiment = (subject: Subject, alias: string, variant: number) =>
  subject.isVisitor
    ? ask(subject, 'POST', '/anonymous_users/experiment_assignments', { alias, variant })
    : ask(subject, 'PATCH', '/experiment_assignments/enter_experiment', { alias, variant });

export const registerVisitor = async (subject: Subject) =>
  ask(subject, 'POST', '/anonymous_users', { anonymous_id: await subject.anonymousId });
