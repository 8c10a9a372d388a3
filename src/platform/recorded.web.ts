import type { Recorder } from './recorded.types';

type Kind = 'link' | 'notification';
declare global {
  interface Window {
    recorded?: { what: string; data?: unknown }[];
    /** Plays the arrival of a link, or of a notification that the user opened. */
    receive?: (kind: Kind, address: string) => void;
  }
}

/** The build talks to a sandbox: somebody tries the app. */
export const isTried = (): boolean => Boolean(process.env.EXPO_PUBLIC_SANDBOX) && 'window' in globalThis;

export const record: Recorder = (what, data) => {
  if (isTried()) (window.recorded ??= []).push({ what, data });
};

const listeners: Record<Kind, Set<(address: string) => void>> = { link: new Set(), notification: new Set() };

export const receive = (kind: Kind, address: string): void =>
  listeners[kind].forEach((each) => each(address));

/** Answers how to stop listening. */
export function onReceived(kind: Kind, listener: (address: string) => void): () => void {
  listeners[kind].add(listener);
  if (isTried()) window.receive = receive;
  return () => void listeners[kind].delete(listener);
}
