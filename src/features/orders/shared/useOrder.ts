import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getOrderById, getOrderGroupById } from '~/state/order/creators';
import type { Expected } from '~/ui/layout/Ready';

/**
 * The record of a page. It may be older than what is on its way. `failed` says that the page could not be opened: one
 * that could only not be refreshed keeps what it shows.
 */
export interface Loaded<Found> extends Expected<Found> {
  running: 'opening' | 'refreshing' | null;
  /** Asks once more when somebody pulls the page down. */
  refresh: () => Promise<void>;
}

/**
 * Asks each time the page comes into view. Until the answer is there the page keeps what it showed, though one above it
 * has shown another record.
 */
function useLoaded<Found extends { id: number }>(
  id: number,
  held: Partial<Found>,
  ask: typeof getOrderById | typeof getOrderGroupById,
): Loaded<Found> {
  const dispatch = useAppDispatch();
  const [running, setRunning] = useState<Loaded<Found>['running']>('opening');
  const [failed, setFailed] = useState(false);
  const [last, setLast] = useState(held);
  if (held.id === id && held !== last) setLast(held);
  const turn = useRef(0);
  const load = useCallback(
    async (why: 'opening' | 'refreshing') => {
      turn.current += 1;
      const own = turn.current;
      setRunning(why);
      const last = await dispatch(ask(id));
      if (own !== turn.current) return;
      setRunning(null);
      if (why === 'opening' || !isFailure(last)) setFailed(isFailure(last));
    },
    [ask, dispatch, id],
  );
  useFocusEffect(useCallback(() => void load('opening'), [load]));
  return {
    answer: last.id === id ? (last as Found) : undefined,
    running,
    failed: failed && running !== 'opening',
    retry: () => load('opening'),
    refresh: () => load('refreshing'),
  };
}

/** The order of a page. All pages share one place in the store: each shows the record only while it is its own. */
export const useOrder = (orderId: number): Loaded<OrderRecord> =>
  useLoaded(
    orderId,
    useAppSelector(({ order }) => order.currentOrder),
    getOrderById,
  );

/** The same for a whole purchase. */
export const useOrderGroup = (groupId: number): Loaded<OrderGroupRecord> =>
  useLoaded(
    groupId,
    useAppSelector(({ order }) => order.currentOrderGroup),
    getOrderGroupById,
  );
