import type { EndpointKey } from '../../src/net/ENDPOINT';
import type { Account, Session } from './world';

export const METHODS = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] as const;
export type Method = (typeof METHODS)[number];
/** The key of an endpoint; a path for what the endpoint table does not list. */
export type RequestName = EndpointKey | `/${string}`;

/** A request as it comes through a door. */
export interface Sent {
  method: string;
  url: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  text: string;
  /** Closes its line at once. */
  hangUp?: () => void;
}

export interface Request {
  name: RequestName;
  method: Method;
  path: string;
  /** What fills the placeholders of the endpoint: ids, codes, names. */
  ids: string[];
  query: Record<string, string>;
  headers: Record<string, string>;
  /** A form or JSON, read; empty without a body. */
  body: Record<string, unknown>;
}
/** A request of somebody signed in. */
export interface CustomerRequest extends Request {
  customer: Account;
  session: Session;
}

export interface LoggedRequest extends Omit<Request, 'name' | 'ids'> {
  key: RequestName;
  /** Whose token it brought. */
  customer_id?: number;
  /** Missing while there is no answer, and when the line was cut. */
  status?: number;
  at: string;
}
