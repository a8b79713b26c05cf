import { NETWORK_ERROR } from '../platform/httpClient';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import type { ApiError } from './callApi';

type Value = string | string[];
/** The forms that errors come in. One body holds one or two of them. */
interface Body {
  base?: string[];
  errors?: Value | { type: string; message: string }[] | Record<string, Value>;
  status?: number;
  statusText?: string;
  message?: string;
  error?: string | ({ message?: string } & Record<string, Value | undefined>);
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const spaced = (text: string) => text.replace(/[_.]/g, ' ');
const nameOf = (field: string) =>
  field === 'base'
    ? ''
    : spaced(field).replace(/\S+/g, (word) => word[0]!.toUpperCase() + word.slice(1).toLowerCase());

function describeAll(errors: NonNullable<Body['errors']>) {
  if (typeof errors === 'string') return errors;
  if (!Array.isArray(errors))
    return Object.entries(errors)
      .map(([field, value]) => `${nameOf(field)} ${spaced(String(value))}.`)
      .join('');
  const [first] = errors;
  return typeof first === 'object'
    ? `${first.type}: ${first.message}`
    : (errors as string[]).join('. ');
}

function describe({ message, ...others }: Extract<Body['error'], object>) {
  const [first] = Object.values(others);
  return message || (Array.isArray(first) ? first[0] : first) || '';
}

function describeStatus(status: number, statusText: string | undefined) {
  const text = format(TEXT.RESPONSE_ERROR_MESSAGE, status);
  return statusText ? `${statusText}. ${text}` : text;
}

function textOf({ base, errors, status, statusText, message, error }: Body) {
  const hasBase = Array.isArray(base);
  if (message && !hasBase && !errors && !status) return message;
  if (isRecord(error)) return describe(error);
  if (hasBase) return base.join(',');
  if (errors) return describeAll(errors);
  return status ? describeStatus(status, statusText) : '';
}

/** One text for whatever a server, or the network, says of a failure; empty when it says nothing. */
export function displayLarkoAPIError(error: unknown) {
  try {
    if (String(error).includes(NETWORK_ERROR)) return TEXT.NO_NETWORK_CONNECTION_PROMPT;
    if (error instanceof TypeError) return ''; // its words are for us
    const text: unknown = isRecord(error) && textOf(error);
    return typeof text === 'string' ? text : '';
  } catch {
    return ''; // in none of these forms
  }
}

/** What an alert says of a failed request: the server's words, where it has some. Never empty. */
export function describeFailure(error: unknown) {
  const { payload, body } = error as ApiError;
  return displayLarkoAPIError(payload || body || error) || TEXT.SSO_ERROR_BODY;
}
