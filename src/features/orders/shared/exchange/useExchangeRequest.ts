import { supportText } from '~/base/errorTexts';
import type { ProductToChange } from '~/base/orders/exchange';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import type { Outcome } from '~/state/core/ask';
import { requestChange } from '~/state/order/exchangeCreators';
import { requestChangeDenied } from '~/state/order/exchangeFamilies';
import type { ProductBeingChanged } from '~/state/order/state';

/** Every exchange ends on the page of its order. */
export const openExchangedOrder = (orderId: number): void => navigate('PurchaseDetail', { orderId });

const failureOf = (orderId: number) => (last: Outcome) => {
  if (requestChangeDenied.match(last))
    return {
      title: 'No aceptamos el cambio',
      message: 'No es posible cambiar los productos de este pedido. Si tenés dudas, escribinos desde Ayuda.',
      isFinal: true,
      onRead: () => openExchangedOrder(orderId),
    };
  const { error } = last as { error?: { message?: unknown } | null };
  const message = 'Hubo un problema al generar el cambio. Volvé a intentarlo brevemente.';
  return { title: 'Error!', message: supportText(error?.message) ?? message };
};

const nothing = { rows: [] as ProductBeingChanged[] };

/** Requests the exchange of an order. `typed` has what the buyer has said of its products. */
export function useExchangeRequest(orderId: number) {
  const { send, ...work } = useSending(`exchange ${orderId}`, nothing);
  /** Resolves to true if the server has accepted the exchange. */
  const request = (products: ProductToChange[]) =>
    send('pedir el cambio', requestChange(orderId, products), {
      news: 'Recibimos tu solicitud de cambio',
      failure: failureOf(orderId),
    });
  return { ...work, request };
}
