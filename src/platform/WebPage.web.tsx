import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { WebPageProps } from './WebPage.types';

const bridge = 'window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };';
const scripted = (html: string, script = '') => `<script>${bridge}</script>${html}<script>${script}</script>`;

/** The link in a message of the form `{ "link": "…" }`, which the sandbox's pages send when a link is pressed. */
function linkIn(text: string): string | undefined {
  try {
    return (JSON.parse(text) as { link?: string } | null)?.link;
  } catch {
    return undefined;
  }
}

/**
 * An iframe. A browser doesn't tell which links are pressed in it, so the sandbox's pages report them in messages. Each
 * page gets a new iframe, because a link that opens in the same iframe adds a step to the browser's history.
 */
export function WebPage({ source, ...props }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [followed, setFollowed] = useState<string[]>([]);
  const start = 'uri' in source ? source.uri : undefined;
  const address = followed.at(-1) ?? start;

  const move = (to: string[]) => {
    setFollowed(to);
    props.onMove?.(to.at(-1) ?? start ?? '', to.length > 0);
  };
  const heard = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
    const link = linkIn(data);
    if (!link) props.onMessage?.(data);
    else if (props.mayOpen?.(link) ?? true) move([...followed, link]);
  });
  useEffect(() => {
    // Tests have no window.
    globalThis.addEventListener?.('message', heard);
    return () => globalThis.removeEventListener?.('message', heard);
  }, []);

  /** Only the requested page may receive the text, so its origin is given. A page given as `html` has no origin. */
  const send = (text: string) => {
    const origin = address ? new URL(address, location.href).origin : '*';
    frame.current?.contentWindow?.postMessage(text, origin);
  };
  useImperativeHandle(props.ref, () => ({
    send,
    goBack: () => move(followed.slice(0, -1)),
  }));

  const loaded = () => {
    // If a page of our own site can't be loaded, the browser shows its own error page, whose document the app
    // can't read.
    const ours = address && new URL(address, location.href).origin === location.origin;
    if (ours && !frame.current?.contentDocument) return props.onFail();
    if (props.insteadOfScript) send(props.insteadOfScript);
    props.onLoad?.();
  };
  const content = address
    ? { src: address }
    : // The page may load scripts from other sites: `sandbox` keeps them from reading the app's data.
      {
        sandbox: 'allow-scripts allow-forms allow-popups',
        srcDoc: 'html' in source ? scripted(source.html, props.script) : '',
      };
  return (
    <iframe
      key={address}
      ref={frame}
      title="Página"
      onLoad={loaded}
      style={{ flex: 1, width: '100%', border: 0, ...(StyleSheet.flatten(props.style) as CSSProperties) }}
      {...content}
    />
  );
}
