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

/** How long to wait for the page's dialog to close, in milliseconds: most do so when their request has failed. */
const TIME_TO_CLOSE = 400;

/** The guests of one dialog, by id: other dialogs that are rendered inside it although they don't belong to it. */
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

/** Rendered in each dialog: shows the dialog's guests. */
export function Guests({ dialog }: { dialog: Dialog }) {
  const room = roomOf(dialog);
  const guests = useSyncExternalStore(room.watch, room.all);
  return [...guests].map(([id, guest]) => <Fragment key={id}>{guest}</Fragment>);
}

/**
 * iOS shows a second dialog over an open one only if it is rendered inside it. Otherwise a dialog of the app itself,
 * such as the one for server errors, would wait until the user closes the page's dialog. So it becomes a guest of the
 * page's dialog. Returns what the caller has to render: `dialog`, or null while it is a guest. `own` is the `Dialog`
 * that belongs to the element `dialog`.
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
    const later = setTimeout(look, TIME_TO_CLOSE);
    return () => clearTimeout(later);
  }, [visible, isOfPage, own]);
  useEffect(() => host?.onLeaving(() => setHost(undefined)), [host]);

  useLayoutEffect(() => {
    if (host) roomOf(host).put(id, dialog);
  });
  useLayoutEffect(() => (host ? () => roomOf(host).put(id, undefined) : undefined), [host, id]);
  return host ? null : dialog;
}
