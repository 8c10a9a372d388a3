/*
 * Holds the paged state of the offers list around the rows, which live in the store. Each focus of
 * the page asks for page 1, and `more` asks for the page after the last one that arrived. What was
 * reached is kept in a ref, while `loading` and `failed` are state and drive the display.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { DROPPED } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMyOffers } from '~/state/profile/creators';

const PAGE = 30;

type Reason = 'opening' | 'refreshing' | 'more';

/** The products on which the user made an offer, loaded anew each time the page comes into view. */
export function useOffers() {
  // `loading` starts as 'opening', so the first render already counts as loading, before the focus
  // effect has run.
  const dispatch = useAppDispatch();
  const offers = useAppSelector(({ profile }) => profile.offers);
  const [loading, setLoading] = useState<Reason | null>('opening');
  const [failed, setFailed] = useState(false);
  // Written only after a page has arrived. If page 3 fails, this still says 2, and the next `more`
  // asks for page 3 again.
  const loaded = useRef({ page: 0, isLast: false });

  const load = useCallback(
    async (why: Reason) => {
      setLoading(why);
      const page = why === 'more' ? loaded.current.page + 1 : 1;
      // The third argument is true from page 2 on, and false when the list begins again at page 1.
      const last = await dispatch(getMyOffers(page, PAGE, page > 1));
      // The list was begun anew meanwhile.
      if (last === DROPPED) return;
      // Not reached by a dropped load, so `loading` keeps the reason set by the load that replaced
      // it.
      setLoading(null);
      const came = getMyOffers.done.match(last);
      setFailed(!came);
      // A page with fewer than 30 offers is the last. With exactly 60 offers, page 2 is full, so
      // page 3 is asked for and comes back empty, which ends the list.
      if (came) loaded.current = { page, isLast: last.payload.offers.length < PAGE };
    },
    [dispatch],
  );
  // `void` discards the promise, because a focus effect may return only a cleanup function or
  // nothing.
  useFocusEffect(useCallback(() => void load('opening'), [load]));

  return {
    offers,
    loading,
    failed,
    open: () => load('opening'),
    refresh: () => load('refreshing'),
    more: () => (loading || loaded.current.isLast ? undefined : load('more')),
  };
}
