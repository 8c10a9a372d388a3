import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { modalErrors } from '~/base/errorTexts';
import type { ProductRecord } from '~/base/records/product';
import { useSending, type FailureTexts } from '~/blocks/sending/useSending';
import { failureText } from '~/state/core/ask';
import { EVENT_OFFER_SUCCESS, sendMarketingEvent } from '~/state/core/marketing';
import { sendOfferToProduct } from '~/state/product/creators';
import type { AppStore } from '~/state/store';

export interface OfferState {
  value: 'closed' | 'opened' | 'offering' | 'offerReject' | 'offerResolve';
  /** The amount that was sent last. */
  data?: number;
}

/** The state of the dialog for an offer, and the function that sends the offer. */
export function useOffer(product: ProductRecord) {
  const { getState } = useStore() as AppStore;
  const { send } = useSending();
  const [state, setState] = useState<OfferState>({ value: 'closed' });
  const [errorMessage, setErrorMessage] = useState<string>();
  /** Stands for the request that the dialog waits for. If the dialog was closed meanwhile, the response is ignored. */
  const awaited = useRef<object>(undefined);

  const open = () => setState({ value: 'opened' });
  const close = () => {
    awaited.current = undefined;
    setState({ value: 'closed' });
  };
  const offer = async (data: number) => {
    const sent = (awaited.current = {});
    setState({ value: 'offering', data });
    const isAwaited = () => awaited.current === sent;
    const isDone = await send('enviar tu oferta', sendOfferToProduct(product.id, { value: data }), {
      news: 'Enviamos tu oferta',
      failure: (last) => {
        const refuse = ({ message }: FailureTexts) => {
          setErrorMessage(message);
          setState({ value: 'offerReject', data });
        };
        // If the seller has blocked the user, only the action says so.
        const why = sendOfferToProduct.errored.match(last) ? modalErrors(last.payload.errMessage) : undefined;
        return { message: failureText(last, why), show: isAwaited() ? refuse : undefined };
      },
    });
    if (!isAwaited()) return;
    if (isDone) {
      sendMarketingEvent(EVENT_OFFER_SUCCESS, { auth: getState().auth, product });
      setState({ value: 'offerResolve', data });
      // If she has left the page, the dialog waits there for another try.
    } else setState((now) => (now.value === 'offering' ? { value: 'opened' } : now));
  };
  return { state, errorMessage, open, close, send: offer };
}
