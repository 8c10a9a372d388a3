/*
 * Sends an exchange request and holds the state of its dialogs. The caller has to render `dialog`
 * somewhere, or failures stay invisible, and it can use `sending` to block its button. An error
 * can be tried again from the same page, while a refusal leads to the page of the order once its
 * dialog is closed.
 */
import { useState } from 'react';
import { supportText } from '~/base/errorTexts';
import type { ProductToChange } from '~/base/orders/exchange';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { requestChange } from '~/state/order/exchangeCreators';
import { requestChangeDenied } from '~/state/order/exchangeFamilies';
import { useAppDispatch } from '~/state/hooks';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';

/**
 * The error may be null or have no message, hence the optional chaining. The general text is used
 * when `supportText` gives null or undefined.
 */
const failureText = (error: unknown): string =>
  supportText((error as { message?: unknown } | null | undefined)?.message) ??
  'Hubo un problema al generar el cambio. Volvé a intentarlo brevemente.';

/** Every exchange ends on the page of its order. */
export const openExchangedOrder = (orderId: number): void => navigate('PurchaseDetail', { orderId });

/** Requests the exchange of an order. A dialog tells the user if the request fails or is refused. */
export function useExchangeRequest(orderId: number) {
  const dispatch = useAppDispatch();
  const [sending, setSending] = useState(false);
  const [refused, setRefused] = useState(false);
  const failure = useErrorDialog();

  /** Resolves to true if the server has accepted the exchange. */
  const send = async (products: ProductToChange[]): Promise<boolean> => {
    setSending(true);
    const last = await dispatch(requestChange(orderId, products));
    setSending(false);
    // Set after every answer, so a refusal opens its dialog and any other outcome clears an
    // earlier one.
    setRefused(requestChangeDenied.match(last));
    if (requestChange.errored.match(last))
      failure.tell(last, { title: 'Error!', message: failureText(last.error) });
    // False covers both an error and a refusal. The caller should go on only if it gets true,
    // because the dialogs handle the rest.
    return requestChange.done.match(last);
  };

  const leave = () => {
    // Hides the dialog before navigating, so it doesn't stay open over the page of the order.
    setRefused(false);
    openExchangedOrder(orderId);
  };
  const dialog = (
    <>
      {failure.dialog}
      <ErrorModal
        visible={refused}
        onClose={leave}
        title="No aceptamos el cambio"
        message="No es posible cambiar los productos de este pedido. Si tenés dudas, escribinos desde Ayuda."
      />
    </>
  );
  return { send, sending, dialog };
}
