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

/** Whether this machine asks: a phone needs the servers, never the controls. A proxy asks for somebody else. */
export const isFromHere = (address = '', headers: IncomingHttpHeaders) =>
  /^(::1$|(::ffff:)?127\.)/.test(address) && !headers['x-forwarded-for'] && !headers.forwarded;
