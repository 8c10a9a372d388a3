import { useEffect, useState } from 'react';
import { closeBrowserTab, openBrowserTab } from '~/platform/browserTab';
import { devToolClient } from '~/platform/devTool';
import { useInView } from '~/platform/inView';
import { ThemeColors } from '~/ui/theme';

/** How long to wait for the gateway's link, which may arrive a little after the buyer has returned. */
const A_MOMENT = 1000;

/**
 * Opens the gateway's page in a browser tab. `isOpen` tells whether the tab is still open. `isStranded` is true
 * if the buyer has returned, but no link has opened the next page. The tab stays open if she leaves this page, so
 * that she can still pay there.
 */
export function useGatewayTab(uri: string): { isOpen: boolean; isStranded: boolean } {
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
    const timer = setTimeout(() => setStranded(true), A_MOMENT);
    return () => {
      clearTimeout(timer);
      setStranded(false);
    };
  }, [isIdle]);
  return { isOpen, isStranded };
}
