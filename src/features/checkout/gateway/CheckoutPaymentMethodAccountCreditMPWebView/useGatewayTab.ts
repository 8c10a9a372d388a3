import { useEffect, useState } from 'react';
import { followPayment } from '~/features/checkout/paying/followPayment';
import { openNew } from '~/navigation/navigation';
import { closeBrowserTab, openBrowserTab } from '~/platform/browserTab';
import { devToolClient } from '~/platform/devTool';
import { useInView } from '~/platform/inView';
import { useAppDispatch } from '~/state/hooks';
import { ThemeColors } from '~/ui/theme';

/** How long to wait for the gateway's link, which may arrive a little after the buyer has returned. */
const A_MOMENT = 1000;

/**
 * Opens the gateway's page in a browser tab. `isOpen` tells whether the tab is still open. `isStranded` is true
 * if the buyer has returned without the gateway's link and hasn't paid. If she has, it goes on as with the link. The
 * tab stays open if she leaves this page, so that she can still pay there.
 */
export function useGatewayTab(uri: string, groupId: number): { isOpen: boolean; isStranded: boolean } {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(true);
  const [isStranded, setStranded] = useState(false);
  const isInView = useInView();

  useEffect(() => {
    closeBrowserTab();
    void openBrowserTab(uri, ThemeColors.zofRed)
      .catch((error: unknown) => devToolClient.error('the gateway did not open:', error))
      .then(() => setOpen(false));
  }, [uri]);

  const isIdle = isInView && !isOpen;
  useEffect(() => {
    if (!isIdle) return;
    const reads = new AbortController();
    const strand = () => setStranded(true);
    const look = async () => {
      const outcome = await dispatch(followPayment(groupId, { signal: reads.signal, onUndecided: strand }));
      if (outcome === 'inReview') strand();
      else if (outcome) {
        const params = { order: String(groupId) };
        openNew('CheckoutPaymentMethodAccountCreditMPPolling', { params });
      }
    };
    const timer = setTimeout(look, A_MOMENT);
    return () => {
      clearTimeout(timer);
      reads.abort();
      setStranded(false);
    };
  }, [dispatch, groupId, isIdle]);
  return { isOpen, isStranded };
}
