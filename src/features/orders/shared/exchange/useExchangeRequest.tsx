import { useState } from 'react';
import type { ProductToChange } from '~/base/orders/exchange';
import { navigate } from '~/navigation/navigation';
import { getOrderById } from '~/state/order/creators';
import { requestChange } from '~/state/order/exchangeCreators';
import { requestChangeDenied } from '~/state/order/exchangeFamilies';
import { useAppDispatch } from '~/state/hooks';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/** A refusal leaves nothing to do on the road of the exchange. */
interface Trouble {
  title?: string;
  message: string;
  refused?: boolean;
}

const refusal: Trouble = {
  title: 'No aceptamos el cambio',
  message: 'No es posible cambiar los productos de este pedido. Si tenés dudas, escribinos desde Ayuda.',
  refused: true,
};

/** The text of an error that only the help desk can look into is told as it came. */
function failureText(error: unknown): string {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string' && message.includes('Error 5')) {
    return `${message}: Contactá a atención al cliente`;
  }
  return 'Hubo un problema al generar el cambio. Volvé a intentarlo brevemente.';
}

/** Asks for the exchange of an order, and says why when it comes to none. */
export function useExchangeRequest(orderId: number) {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();
  const [isOpen, setOpen] = useState(false);
  const tell = (told: Trouble) => {
    setTrouble(told);
    setOpen(true);
  };

  /** The answer to an earlier try was lost on its way. */
  const isAskedAlready = async () => {
    const last = await dispatch(getOrderById(orderId));
    return getOrderById.done.match(last) && last.payload.status === 'STATUS_CHANGE_REQUESTED';
  };
  /** Answers whether the server took it. */
  const send = async (products: ProductToChange[]): Promise<boolean> => {
    setSending(true);
    const last = await dispatch(requestChange(orderId, products));
    const denied = requestChangeDenied.match(last);
    const stands = requestChange.done.match(last) || (denied && (await isAskedAlready()));
    setSending(false);
    if (requestChange.errored.match(last)) tell({ title: 'Error!', message: failureText(last.error) });
    if (denied && !stands) tell(refusal);
    return stands;
  };
  const close = () => {
    setOpen(false);
    if (trouble?.refused) openExchangedOrder(orderId);
  };
  return { send, sending, dialog: <ErrorModal {...trouble} visible={isOpen} onClose={close} /> };
}

/** Where every exchange ends. */
export const openExchangedOrder = (orderId: number): void =>
  navigate('PurchaseDetail', { orderId, status: 'finished' });
