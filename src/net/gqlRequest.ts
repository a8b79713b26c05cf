import { AuthService } from './AuthService';
import { CLIENT } from './defaultHeaders';
import { duringSession } from './duringSession';
import { ENDPOINT } from './ENDPOINT';
import { exchange } from './sendRequest';

interface GraphQlAnswer<D> {
  data: D;
  errors?: { message: string }[];
}

/** Asks the GraphQL endpoint. What it reports as an error is thrown. */
export async function gqlRequest<D = any>(document: string, variables: object = {}) {
  const whileItLasts = duringSession();
  const token = await whileItLasts(AuthService.getJwt(ENDPOINT.GRAPH_QL));
  const { body } = await whileItLasts(
    exchange<GraphQlAnswer<D>>(ENDPOINT.GRAPH_QL, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'apollographql-client-name': `mobile-${CLIENT.name}`,
        'apollographql-client-version': CLIENT.version,
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: JSON.stringify({ query: document, variables }),
    }),
  );
  if (body.errors?.length) throw new Error(body.errors[0]!.message);
  return body.data;
}
