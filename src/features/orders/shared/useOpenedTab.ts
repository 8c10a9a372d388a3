import { useState } from 'react';
import { useParams } from '~/navigation/useParams';

/** The tab of the list from which the page was opened. It says nothing of another order that the page shows later. */
export function useOpenedTab<Name extends 'SaleDetail' | 'PurchaseDetail' | 'PurchaseGroupDetail'>() {
  const { orderId, status } = useParams<Name>();
  const [first] = useState(orderId);
  return orderId === first ? status : undefined;
}
