import { useEffect, useEffectEvent, useRef } from 'react';
import type * as phone from './HtmlFrame';

export const fontAddress: typeof phone.fontAddress = (name) => `/fonts/${name}.woff2`;
const BRIDGE = 'window.ReactNativeWebView={postMessage:m=>parent.postMessage(m,"*")}';
/** A script may hold its own end tag in a text. */
const inline = (script: string) => `<script>${script.replaceAll('</', '<\\/')}</script>`;

/** The frame has no origin and cannot reach the app. Its links open new tabs, or nothing where those are not allowed. */
export function HtmlFrame({
  title = 'Details',
  html,
  script,
  scrollEnabled,
  opensLinks,
  onMessage,
}: phone.HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);
  const page = `${inline(BRIDGE)}<base target="_blank">${html}${inline(`addEventListener("load",()=>{${script}\n})`)}`;
  return (
    <iframe
      key={page} // another page in the same frame would be a step for the back button
      ref={frame}
      title={title}
      sandbox={
        opensLinks ? 'allow-scripts allow-popups allow-popups-to-escape-sandbox' : 'allow-scripts'
      }
      srcDoc={page}
      scrolling={scrollEnabled === false ? 'no' : undefined}
      style={{ border: 0, position: 'absolute', width: '100%', height: '100%' }}
    />
  );
}
