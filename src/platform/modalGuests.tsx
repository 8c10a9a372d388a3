import { NavigationContext } from '@react-navigation/native';
import {
  Fragment,
  use,
  useEffect,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
  type RefObject,
} from 'react';
import { inTurns, topDialog, type Dialog } from './modalTurn';

/** Most dialogs close by themselves when what they sent has failed; in milliseconds. */
const A_MOMENT = 400;

/** What is drawn inside a dialog for others, by the id of each. */
class Room {
  private guests: ReadonlyMap<string, ReactNode> = new Map();
  private readonly watchers = new Set<() => void>();

  all = () => this.guests;
  watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };
  put(id: string, guest: ReactNode) {
    this.guests = new Map(this.guests).set(id, guest);
    this.watchers.forEach((watcher) => watcher());
  }
}
const rooms = new WeakMap<Dialog, Room>();
function roomOf(dialog: Dialog): Room {
  const room = rooms.get(dialog) ?? new Room();
  rooms.set(dialog, room);
  return room;
}

/** Stands in each dialog, for those that open over it without belonging to it. */
export function Guests({ dialog }: { dialog: Dialog }) {
  const room = roomOf(dialog);
  const guests = useSyncExternalStore(room.watch, room.all);
  return [...guests].map(([id, guest]) => <Fragment key={id}>{guest}</Fragment>);
}

/**
 * iPhones show a second dialog only inside the first. What the app itself has to say, that the server is at fault for
 * one, would wait behind a dialog of the page until that is closed: it is drawn in there. Answers what is left to draw
 * in its own place. `own` is its dialog, wherever that is drawn.
 */
export function useGuest(visible: boolean, own: RefObject<Dialog | null>, dialog: ReactNode): ReactNode {
  const isOfPage = use(NavigationContext) !== undefined;
  const id = useId();
  const [host, setHost] = useState<Dialog>();
  useEffect(() => {
    if (!inTurns || isOfPage) return;
    const look = () => {
      const top = visible ? topDialog() : undefined;
      if (top !== own.current && !own.current?.isThere) setHost(top);
    };
    const later = setTimeout(look, A_MOMENT);
    return () => clearTimeout(later);
  }, [visible, isOfPage, own]);
  useEffect(() => host?.onLeaving(() => setHost(undefined)), [host]);

  useLayoutEffect(() => {
    if (host) roomOf(host).put(id, dialog);
  });
  useLayoutEffect(() => (host ? () => roomOf(host).put(id, undefined) : undefined), [host, id]);
  return host ? null : dialog;
}
