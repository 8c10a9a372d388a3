import { useEffect, useState } from 'react';
import { closeBrowserTab, openBrowserTab } from '~/platform/browserTab';
import { useInView } from '~/platform/inView';
import { ThemeColors } from '~/ui/theme';

/** The link that leads on from here may come a little later than the buyer. */
const A_MOMENT = 1000;

/** Shows the gateway's page over the app. Answers whether the buyer is back without it, and nothing leads her on. */
export function useGatewayTab(uri: string): boolean {
  const [isOpen, setOpen] = useState(true);
  const [isStranded, setStranded] = useState(false);
  const isInView = useInView();

  useEffect(() => {
    closeBrowserTab();
    const back = () => setOpen(false);
    openBrowserTab(uri, ThemeColors.zofRed).then(back, back);
    return closeBrowserTab;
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
  return isStranded;
}
