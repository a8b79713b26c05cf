import type { IncomingHttpHeaders } from 'node:http';

/** Names that no foreign site can point at this machine. */
const OWN_HOST = /^(localhost|\d{1,3}(\.\d{1,3}){3}|\[[\da-f:.]+\])(:\d+)?$/i;

/** Keeps out the other pages of the browser, which could else use the controls and read tokens. */
export function isWelcome(
  path: string,
  { host = '', origin }: IncomingHttpHeaders,
  otherOrigins: string[],
) {
  if (!OWN_HOST.test(host)) return false;
  // Framed texts have no origin of their own, and still want our typefaces.
  if (origin === undefined || path.startsWith('/fonts/')) return true;
  return origin === `http://${host}` || otherOrigins.includes(origin);
}

/** What proxies add to a request, which they make for somebody else. */
const FROM_A_PROXY = /^(forwarded|via|x-forwarded-.*|x-real-ip)$/;

/** Whether this machine asks: a phone needs the servers, never the controls. */
export const isFromHere = (address = '', headers: IncomingHttpHeaders) =>
  /^(::1$|(::ffff:)?127\.)/.test(address) &&
  !Object.keys(headers).some((name) => FROM_A_PROXY.test(name));
