import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** How long the system takes to put a modal away, in milliseconds. */
const LEAVING = 500;

/** Over one view iOS shows a single modal. Another one asked for before that is gone would never come. */
class Place {
  private holder?: object;
  private leaving?: ReturnType<typeof setTimeout>;
  private watchers = new Set<() => void>();

  subscribe = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };
  taken = () => this.holder;

  take(modal: object) {
    if (this.holder && this.holder !== modal) return;
    clearTimeout(this.leaving);
    this.hold(modal);
  }
  leave(modal: object) {
    if (this.holder === modal) this.leaving = setTimeout(() => this.hold(undefined), LEAVING);
  }
  private hold(modal?: object) {
    this.holder = modal;
    this.watchers.forEach((watcher) => watcher());
  }
}

export const ModalPlace = createContext(new Place());

/** Whether a modal may show now, and the place for those that open inside it. */
export function useModalTurn(visible: boolean) {
  const place = use(ModalPlace);
  const [inner] = useState(() => new Place());
  // Those that are closed needn't hear of the others.
  const holder = useSyncExternalStore(place.subscribe, () => (visible ? place.taken() : undefined));
  const free = holder === undefined;

  useLayoutEffect(() => {
    if (!visible) return;
    place.take(inner);
    return () => place.leave(inner);
    // Asked for again when the place is free.
  }, [visible, free, place, inner]);
  return { visible: visible && holder === inner, inner };
}
