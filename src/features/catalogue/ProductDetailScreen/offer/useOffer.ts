import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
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
  const { dispatch, getState } = useStore() as AppStore;
  const [state, setState] = useState<OfferState>({ value: 'closed' });
  const [errorMessage, setErrorMessage] = useState<string>();
  /** Stands for the request that the dialog waits for. If the dialog was closed meanwhile, the response is ignored. */
  const awaited = useRef<object>(undefined);

  const open = () => setState({ value: 'opened' });
  const close = () => {
    awaited.current = undefined;
    setState({ value: 'closed' });
  };
  const send = async (data: number) => {
    const sent = (awaited.current = {});
    setState({ value: 'offering', data });
    const last = await dispatch(sendOfferToProduct(product.id, { value: data }));
    if (awaited.current !== sent) return;
    if (sendOfferToProduct.done.match(last)) {
      sendMarketingEvent(EVENT_OFFER_SUCCESS, { auth: getState().auth, product });
      return setState({ value: 'offerResolve', data });
    }
    setErrorMessage(failureText(last));
    setState({ value: 'offerReject', data });
  };
  return { state, errorMessage, open, close, send };
}
