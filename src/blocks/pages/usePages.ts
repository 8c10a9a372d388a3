import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInView } from '~/platform/inView';
import { DROPPED, isFailure, type Asked, type Outcome } from '~/state/core/ask';

type Reason = 'opening' | 'refreshing' | 'more';

export interface Pages {
  /** Why a page is being loaded, or null while none is. */
  running: Reason | null;
  /** Whether the last request failed. */
  failed: boolean;
  /** Whether the last request failed, and was for a further page. */
  moreFailed: boolean;
  /** Loads the list again from its first page. */
  open: () => Promise<void>;
  /** Does the same after the user has pulled the list down. */
  refresh: () => Promise<void>;
  /** Whether another page may follow. */
  hasMore: boolean;
  /** Loads the next page, if there is one. */
  more: () => Promise<void> | undefined;
  /** Loads all present rows again. Meanwhile they stay visible, and the list keeps its scroll position. */
  renew: () => Promise<void>;
}

interface Source<Last> {
  /** Requests a page of `rows` rows. With `append` they are added to the list, otherwise they replace it. */
  ask: (page: number, append: boolean, rows: number) => Promise<Last>;
  /**
   * For a screen that keeps the list in its own state: gets each response,
   * unless the list has been loaded again since.
   */
  take?: (last: Last, append: boolean) => void;
  /** Whether another page may follow after this response. `rows` is the number of rows that was requested. */
  hasMore: (last: Last, rows: number) => boolean;
  /** The number of rows in the list. */
  held: number;
  /** The number of rows on a page. */
  size: number;
  /** Whether to load the list each time the screen gets the focus, or only the first time. */
  reload?: 'visits' | 'once';
  /** Whether the store still has the list from an earlier visit. When this becomes false, the list is loaded. */
  isKept?: boolean;
}

/**
 * Loads a list page by page. It knows the next page, what is being loaded, what failed and whether the end is
 * reached. Render it with `PagedList`. When rows have been removed from the list, the following ones have moved up
 * on the server: the next request then starts with an earlier page, so that no row is left out.
 */
export function usePages<Last extends Outcome | Asked<unknown>>(source: Source<Last>): Pages {
  const { ask, take, hasMore, held, size, reload = 'once', isKept } = source;
  const [running, setRunning] = useState<Reason | null>(isKept ? null : 'opening');
  const [failed, setFailed] = useState<Reason | false>(false);
  /** The last page that was loaded. `held` is the number of rows that the list then had. */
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
      // The list has been loaded again from its start meanwhile.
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

  const isInView = useInView();
  const arrive = useEffectEvent(() => {
    const isMissing = isKept === undefined ? !begun.current : !isKept;
    // When the user returns, load as many rows as there were, so that the list keeps its scroll position.
    const rows = begun.current ? Math.max(held, size) : size;
    if (reload === 'visits' || isMissing) void load('opening', 1, rows);
  });
  useEffect(() => {
    if (isInView) arrive();
  }, [isInView, isKept]);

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
