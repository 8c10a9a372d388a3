import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { WebPageProps } from './WebPage.types';

const bridge = 'window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };';
const scripted = (html: string, script = '') => `<script>${bridge}</script>${html}<script>${script}</script>`;

/** The address of a pressed link, where the text tells of one. */
function linkIn(text: string): string | undefined {
  try {
    return (JSON.parse(text) as { link?: string } | null)?.link;
  } catch {
    return undefined;
  }
}

/**
 * A frame. It tells neither its address nor which links were pressed: the pages of the sandbox say so by themselves, and
 * each one gets a frame of its own, as frames that move on leave steps in the browser's history.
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

  /** To nobody but the page that was asked for. One that the app wrote itself has no origin. */
  const send = (text: string) => {
    const origin = address ? new URL(address, location.href).origin : '*';
    frame.current?.contentWindow?.postMessage(text, origin);
  };
  useImperativeHandle(props.ref, () => ({
    send,
    goBack: () => move(followed.slice(0, -1)),
  }));

  const loaded = () => {
    // In the place of a page that didn't come the browser shows one of its own, which nobody may look into.
    const ours = address && new URL(address, location.href).origin === location.origin;
    if (ours && !frame.current?.contentDocument) return props.onFail();
    if (props.insteadOfScript) send(props.insteadOfScript);
    props.onLoad?.();
  };
  const content = address
    ? { src: address }
    : // Its scripts may come from elsewhere: they see nothing of the app.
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
