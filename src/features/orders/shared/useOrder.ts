import { useState } from 'react';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { useAnswer, type Refreshable } from '~/blocks/useAnswer';
import { useVisit } from '~/blocks/useVisit';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getOrderById, getOrderGroupById } from '~/state/order/creators';

/**
 * Loads the record each time the page gets the focus. All pages share one place in the store, so a page above may
 * have replaced the record there. That is why this page keeps its last one itself until the new one is loaded: while
 * `loading` is true, `answer` may be outdated.
 */
function useLoaded<Found extends { id: number }>(
  id: number,
  held: Partial<Found>,
  ask: typeof getOrderById | typeof getOrderGroupById,
): Refreshable<Found> {
  const dispatch = useAppDispatch();
  const [last, setLast] = useState(held);
  if (held.id === id && held !== last) setLast(held);
  const visit = useVisit();
  const asked = useAnswer(
    visit && `${id} ${visit}`,
    async () => !isFailure(await dispatch(ask(id))) || undefined,
  );
  return { ...asked, answer: last.id === id ? (last as Found) : undefined };
}

/** Loads the order of a page. */
export const useOrder = (orderId: number): Refreshable<OrderRecord> =>
  useLoaded(
    orderId,
    useAppSelector(({ order }) => order.currentOrder),
    getOrderById,
  );

/** Loads the whole purchase of a page. */
export const useOrderGroup = (groupId: number): Refreshable<OrderGroupRecord> =>
  useLoaded(
    groupId,
    useAppSelector(({ order }) => order.currentOrderGroup),
    getOrderGroupById,
  );
