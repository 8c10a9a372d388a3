import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { query } from '~/base/address';
import type { ClosetSearch } from '~/base/records/catalogue';
import { withAnswer } from '~/state/core/paging';
import { isFailure } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUsers } from '~/state/users/creators';
import { closetListQuery } from '~/blocks/listing/queries';

const pageOf = (page: number) => query({ pageSize: 20, page, 'role[]': 'ROLE_SHOWROOM' });

/** Keeps what it found by itself: the closet listing takes the list's place in the store. */
export function useShowrooms() {
  const dispatch = useAppDispatch();
  const loading = useAppSelector(closetListQuery.isLoading);
  const [found, setFound] = useState<Partial<ClosetSearch>>({});
  const [failed, setFailed] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const loaded = useRef(0);

  const load = async (page: number) => {
    setFailed(false);
    const last = await dispatch(getUsers(pageOf(page), page > 1));
    if (getUsers.done.match(last)) {
      loaded.current = page;
      setFound((held) => withAnswer(held, last.payload.users, page > 1));
    } else setFailed(isFailure(last));
  };
  const refresh = async () => {
    setRefreshing(true);
    await load(1);
    setRefreshing(false);
  };
  const more = () => {
    if (!loading && (found.items?.length ?? 0) < (found.total ?? 0)) void load(loaded.current + 1);
  };

  // Another search may have begun before the first page came.
  const isFocused = useIsFocused();
  const begin = useEffectEvent(() => {
    if (!loaded.current) void load(1);
  });
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  return { list: found.items, loading, failed: failed && !found.items, refreshing, refresh, more };
}
