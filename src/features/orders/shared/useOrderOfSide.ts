import { useEffect } from 'react';
import type { OrderRecord } from '~/base/records/order';
import type { Refreshable } from '~/blocks/useAnswer';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { useOrder } from './useOrder';

function sideOf({ buyer, sellers }: OrderRecord, user: number | null) {
  if (buyer.id === user) return 'buyer';
  return sellers.some(({ id }) => id === user) ? 'seller' : undefined;
}

/**
 * Loads the order of a detail page. A link may open the buyer's page for the seller, or the seller's page for the
 * buyer. Then the right page replaces it.
 */
export function useOrderOfSide(side: 'buyer' | 'seller'): Refreshable<OrderRecord> {
  const params = useParams<'SaleDetail' | 'PurchaseDetail'>();
  const { orderId } = params;
  useHeader({ title: `Pedido ${orderId}` });
  const loaded = useOrder(orderId);
  const user = useAppSelector(({ auth }) => auth.user);
  const hers = loaded.answer && sideOf(loaded.answer, user);
  const isElsewhere = hers !== undefined && hers !== side;

  const replaceWith = useReplace();
  useEffect(() => {
    if (isElsewhere) replaceWith(side === 'seller' ? 'PurchaseDetail' : 'SaleDetail', params);
  }, [isElsewhere, replaceWith, side, params]);
  return isElsewhere ? { ...loaded, answer: undefined } : loaded;
}
