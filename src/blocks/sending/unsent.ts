import { useSyncExternalStore, type ReactNode } from 'react';
import type { PageRoute } from '~/navigation/openPages';

/** What the user is doing on a page, or in a part of it. */
interface Work {
  /** What she has typed, chosen or photographed. */
  typed?: object;
  /** The request that is sending it. */
  sending?: Promise<unknown>;
}

/** What became of a request. */
export interface Notice {
  title?: string;
  message?: string;
  extra?: ReactNode;
  /** Called when she has closed it, if there is no `page`. */
  onRead?: () => void;
  /** Where she can go on. */
  page?: PageRoute | null;
  /** The text of the button that opens this page. */
  button?: string;
}

/**
 * What isn't sent yet. It isn't in the pages because they can close at any time, and not in the Redux store because
 * photos can be large.
 */
interface Unsent {
  /** By the names that the pages give them. */
  works: Readonly<Record<string, Work | undefined>>;
  notices: readonly Notice[];
}

const nothing: Unsent = { works: {}, notices: [] };
let unsent = nothing;
const watchers = new Set<() => void>();

function set(news: Partial<Unsent>): void {
  unsent = { ...unsent, ...news };
  watchers.forEach((changed) => changed());
}
const watch = (changed: () => void) => {
  watchers.add(changed);
  return () => void watchers.delete(changed);
};
/** Reads a part of it. The component renders again when that part changes. */
export const useUnsent = <Part>(read: (all: Unsent) => Part): Part =>
  useSyncExternalStore(watch, () => read(unsent));

export const workOn = (about: string): Work => unsent.works[about] ?? {};
export const changeWork = (about: string, news: Work): void =>
  set({ works: { ...unsent.works, [about]: { ...workOn(about), ...news } } });

/** Shows a dialog over whatever page the user is on. */
export const announce = (notice: Notice): void => set({ notices: [...unsent.notices, notice] });
/** The user has read the first notice. */
export const noticeRead = (): void => set({ notices: unsent.notices.slice(1) });

export const forgetUnsent = (): void => set(nothing);
let owner: number | null = null;
/** Called when somebody signs in or out. What a guest has typed is hers when she has signed in, but nobody else's. */
export function keepUnsentFor(user: number | null): void {
  if (owner !== null && owner !== user) forgetUnsent();
  owner = user;
}
