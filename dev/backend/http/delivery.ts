import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** What goes out through the server's door. */
export interface Delivery {
  status: number;
  headers: Record<string, string>;
  content: Buffer | string;
}

export const asJson = (status: number, text: string): Delivery => ({
  status,
  headers: { 'content-type': 'application/json', 'cache-control': 'no-store' },
  content: text,
});

const pack = promisify(gzip);
const isPackable = (type = '') => !type.startsWith('image/') || type.endsWith('svg+xml');
/** Files that never change are packed once. */
const packed = new Map<string, Buffer>();

export async function deliver(
  { url = '', headers: wishes }: IncomingMessage,
  response: ServerResponse,
  { status, headers, content }: Delivery,
) {
  const takesGzip = String(wishes['accept-encoding']).includes('gzip');
  if (!takesGzip || !content.length || !isPackable(headers['content-type'])) {
    response.writeHead(status, headers).end(content);
    return;
  }
  const small = packed.get(url) ?? (await pack(content));
  if (headers['cache-control']?.includes('immutable')) packed.set(url, small);
  response.writeHead(status, { ...headers, 'content-encoding': 'gzip', vary: 'accept-encoding' });
  response.end(small);
}
