import { useEffect, useState } from 'react';
import { closeBrowserTab, openBrowserTab } from '~/platform/browserTab';
import { devToolClient } from '~/platform/devTool';
import { useInView } from '~/platform/inView';
import { ThemeColors } from '~/ui/theme';

/** The link that leads on from here may come a little later than the buyer. */
const A_MOMENT = 1000;

/**
 * Shows the gateway's page over the app, or beside it. Answers whether it is open, and whether the buyer is back from it
 * and nothing leads her on. She may leave and pay there all the same: the tab stays.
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
