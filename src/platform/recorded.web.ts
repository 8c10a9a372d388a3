import type { Recorder } from './recorded.types';

type Kind = 'link' | 'notification';
declare global {
  interface Window {
    recorded?: { what: string; data?: unknown }[];
    /** Simulates that the user has opened a link or a notification. */
    receive?: (kind: Kind, address: string) => void;
  }
}

/** Whether this is a sandbox build in a browser, where a developer or a test tries the app. */
export const isTried = (): boolean => Boolean(process.env.EXPO_PUBLIC_SANDBOX) && 'window' in globalThis;

export const recordForTests: Recorder = (what, data) => {
  if (isTried()) (window.recorded ??= []).push({ what, data });
};

const listeners: Record<Kind, Set<(address: string) => void>> = { link: new Set(), notification: new Set() };

export const receive = (kind: Kind, address: string): void =>
  listeners[kind].forEach((each) => each(address));

/** Returns the function that unsubscribes. */
export function onReceived(kind: Kind, listener: (address: string) => void): () => void {
  listeners[kind].add(listener);
  if (isTried()) window.receive = receive;
  return () => void listeners[kind].delete(listener);
}
