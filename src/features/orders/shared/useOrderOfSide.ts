import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { OrderRecord } from '~/base/records/order';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { useOrder, type Loaded } from './useOrder';

function sideOf({ buyer, sellers }: OrderRecord, user: number | null) {
  if (buyer.id === user) return 'buyer';
  return sellers.some(({ id }) => id === user) ? 'seller' : undefined;
}

/** The order of a detail page. Who stands on the other side of it, as after a link, is led to the page for hers. */
export function useOrderOfSide(side: 'buyer' | 'seller'): Loaded<OrderRecord> {
  const params = useParams<'SaleDetail' | 'PurchaseDetail'>();
  const { orderId = 0 } = params;
  useHeader({ title: `Pedido ${orderId}` });
  const loaded = useOrder(orderId);
  const user = useAppSelector(({ auth }) => auth.user);
  const hers = loaded.answer && sideOf(loaded.answer, user);
  const isElsewhere = hers !== undefined && hers !== side;

  const navigation = useNavigation();
  useEffect(() => {
    if (isElsewhere)
      navigation.dispatch(StackActions.replace(side === 'seller' ? 'PurchaseDetail' : 'SaleDetail', params));
  }, [isElsewhere, navigation, side, params]);
  return isElsewhere ? { ...loaded, answer: undefined } : loaded;
}
