import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getOrderById, getOrderGroupById } from '~/state/order/creators';
import type { Expected } from '~/ui/layout/Ready';

/**
 * The record of a page. While `running` isn't null, `answer` may be outdated. `failed` means that the record couldn't
 * be loaded when the page got the focus. It stays false if only a refresh fails, so that the page keeps its content.
 */
export interface Loaded<Found> extends Expected<Found> {
  running: 'opening' | 'refreshing' | null;
  /** Loads the record again after the user has pulled the page down. */
  refresh: () => Promise<void>;
}

/**
 * Loads the record each time the page gets the focus. All pages share one place in the store, so a page above may
 * have replaced the record there. That is why this page keeps its last one itself until the new one is loaded.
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

/** Loads the order of a page. */
export const useOrder = (orderId: number): Loaded<OrderRecord> =>
  useLoaded(
    orderId,
    useAppSelector(({ order }) => order.currentOrder),
    getOrderById,
  );

/** Loads the whole purchase of a page. */
export const useOrderGroup = (groupId: number): Loaded<OrderGroupRecord> =>
  useLoaded(
    groupId,
    useAppSelector(({ order }) => order.currentOrderGroup),
    getOrderGroupById,
  );
