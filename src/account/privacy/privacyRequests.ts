import { useMutation } from '@tanstack/react-query';
import { ENDPOINT } from '../../net/ENDPOINT';
import { request } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { PostConfig } from '../../net/RequestConfig';
import { sendChange } from '../../net/settle';
import { store } from '../../state/store';
import { logOut } from '../../user/userActions';
import { fetchUser } from '../../user/userRequests';
import { privacyErrorAlert } from './privacyAlerts';

/** The number under which the service keeps a request. */
export interface Receipt {
  id: number;
}
const send = <Answer>(endpoint: string, payload: object) =>
  request<Answer>(PostConfig({ endpoint, payload }));

/** Not awaited: the request has ended, whenever its failure is read. */
const onError = (error: object) => void privacyErrorAlert(error);

/** All three take the e-mail address of the account. */
export const useRequestSummaryMutation = () =>
  useMutation({
    mutationKey: [QUERIES.DATA_AND_PRIVACY_SUMMARY],
    mutationFn: (email: string) =>
      send<Receipt>(ENDPOINT.IDENTITY_REQUEST_DATA_SUMMARY, { email, summary: true }),
    onError,
  });

export const useRequestCopyOfDataMutation = () =>
  useMutation({
    mutationKey: [QUERIES.DATA_AND_PRIVACY_DATA],
    mutationFn: (email: string) => send<Receipt>(ENDPOINT.IDENTITY_REQUEST_DATA_COPY, { email }),
    onError,
  });

/** Nobody stays signed in to an account that is gone, whatever screen they are on by then. */
export const useDeleteAccountMutation = () =>
  useMutation({
    mutationKey: [QUERIES.DATA_AND_PRIVACY_DELETE],
    mutationFn: (email: string) =>
      sendChange(PostConfig({ endpoint: ENDPOINT.IDENTITY_DELETE_ACCOUNT, payload: { email } }), {
        read: fetchUser(), // which ends the session of an account that is gone
        find: () => undefined,
      }),
    onSuccess: () => void store.dispatch(logOut()),
    onError,
  });
