/**
 * A request and the whole answer to it, by React Native's own means. When a line breaks in mid-answer, Expo's `fetch`
 * waits for ever on iPhones, and on Android takes what has come for all of it.
 */
export async function sendAndRead(url: string, init: RequestInit) {
  const line = new XMLHttpRequest();
  await new Promise((resolve, reject) => {
    line.onload = resolve;
    line.onerror = line.onabort = line.ontimeout = reject;
    init.signal?.addEventListener('abort', () => line.abort());
    const { method, headers } = new Request(url, init);
    line.open(method, url);
    headers.forEach((value, name) => line.setRequestHeader(name, value));
    line.send(init.body as string);
  });
  const { status, responseText, responseHeaders } = line as XMLHttpRequest & {
    responseHeaders: Record<string, string>;
  };
  return { response: new Response(null, { status, headers: responseHeaders }), text: responseText };
}
