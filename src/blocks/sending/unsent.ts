import { useSyncExternalStore } from 'react';
import type { PageRoute } from '~/navigation/openPages';

/** What the user is doing on a page, or in a part of it. */
interface Work {
  /** What she has typed, chosen or photographed. */
  typed?: object;
  /** The request that is sending it. */
  sending?: Promise<unknown>;
}

/** A request that has failed after the user had left its page. */
export interface LostRequest {
  title: string;
  message?: string;
  /** The page that she can return to. Undefined if trying again can't help. */
  page?: PageRoute;
}

/**
 * What isn't sent yet. It isn't in the pages because they can close at any time, and not in the Redux store because
 * photos can be large.
 */
interface Unsent {
  /** By the names that the pages give them. */
  works: Readonly<Record<string, Work | undefined>>;
  lost: readonly LostRequest[];
}

const nothing: Unsent = { works: {}, lost: [] };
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

export const tellLost = (request: LostRequest): void => set({ lost: [...unsent.lost, request] });
/** The user has read about the first of the lost requests. */
export const lostTold = (): void => set({ lost: unsent.lost.slice(1) });

/** For a sign-out: the next user must not find any of it. */
export const forgetUnsent = (): void => set(nothing);
