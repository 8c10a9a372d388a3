import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';

type Reason = 'opening' | 'refreshing' | 'more';

export interface Pages {
  /** Why a page is on its way, if one is. */
  running: Reason | null;
  /** The last page that was asked for did not come. */
  failed: boolean;
  /** And it was not the first one. */
  moreFailed: boolean;
  /** Begins anew, from the first page. */
  open: () => Promise<void>;
  /** The same for who pulls the list down. */
  refresh: () => Promise<void>;
  /** Whether another page may follow. */
  hasMore: boolean;
  /** The next page, where there is one. */
  more: () => Promise<void> | undefined;
  /** Asks again for as many rows as there are. They stay in view meanwhile, and the list keeps its place. */
  renew: () => Promise<void>;
}

interface Source<Last> {
  /** Asks for a page of so many rows. The first one takes the place of the list, any other joins it. */
  ask: (page: number, append: boolean, rows: number) => Promise<Last>;
  /** For a screen that keeps the list itself: what came, unless it was overtaken by a new beginning. */
  take?: (last: Last, append: boolean) => void;
  /** Whether another page may follow the one that came, of as many rows as were asked for. */
  hasMore: (last: Last, rows: number) => boolean;
  /** How many rows the list holds. */
  held: number;
  /** How many come on a page. */
  size: number;
  /** Each time the screen comes into view, or the first time only. */
  reload?: 'visits' | 'once';
  /** The store holds the list already, as an earlier visit left it. Once it no longer does it is asked for. */
  isKept?: boolean;
}

/**
 * A list that comes page by page: which page is next, what runs, what failed, whether it is the end. Draw it with
 * `PagedList`. When rows have left the list since the last page, those that moved up into their place come first.
 */
export function usePages<Last extends Outcome | Asked<unknown>>(source: Source<Last>): Pages {
  const { ask, take, hasMore, held, size, reload = 'once', isKept } = source;
  const [running, setRunning] = useState<Reason | null>(isKept ? null : 'opening');
  const [failed, setFailed] = useState<Reason | false>(false);
  /** The last page that came; `held` is how many rows there were with it. */
  const came = useRef<{ page: number; held?: number }>({ page: isKept ? held / size : 0 });
  const [isAtEnd, setAtEnd] = useState(false);
  const begun = useRef(0);
  const count = useEffectEvent(() => {
    came.current.held ??= held;
  });
  const [finished, finish] = useState(0);
  useEffect(() => count(), [finished]);

  const [wasKept, setKept] = useState(isKept);
  if (isKept !== wasKept) {
    setKept(isKept);
    if (wasKept) {
      setRunning('opening');
      setFailed(false);
    }
  }

  const load = (why: Reason, page: number, rows = size) => {
    if (why !== 'more') begun.current += 1;
    const turn = begun.current;
    return ask(page, why === 'more', rows).then((last) => {
      // The list was begun anew meanwhile.
      if (turn !== begun.current || last === DROPPED) return;
      if (!isFailure(last)) take?.(last, why === 'more');
      setRunning(null);
      setFailed(isFailure(last) && why);
      if (!isFailure(last)) {
        came.current = { page: (page * rows) / size };
        setAtEnd(!hasMore(last, rows));
      }
      finish((times) => times + 1);
    });
  };
  const start = (why: Reason, page = 1) => {
    setRunning(why);
    return load(why, page);
  };
  const more = () => {
    if (running || isAtEnd) return undefined;
    const gone = Math.max(0, (came.current.held ?? held) - held);
    return start('more', Math.floor((came.current.page * size - gone) / size) + 1);
  };

  const isFocused = useIsFocused();
  const arrive = useEffectEvent(() => {
    const isMissing = isKept === undefined ? !begun.current : !isKept;
    // Who comes back finds her place: as many rows come as she had.
    const rows = begun.current ? Math.max(held, size) : size;
    if (reload === 'visits' || isMissing) void load('opening', 1, rows);
  });
  useEffect(() => {
    if (isFocused) arrive();
  }, [isFocused, isKept]);

  return {
    running,
    failed: failed !== false,
    moreFailed: failed === 'more',
    open: () => start('opening'),
    refresh: () => start('refreshing'),
    hasMore: !isAtEnd,
    more,
    renew: () => load('opening', 1, Math.max(held, size)),
  };
}
