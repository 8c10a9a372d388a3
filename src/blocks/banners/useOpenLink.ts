import { useCallback } from 'react';
import { AppConfig } from '~/base/config';
import { useLinkRouter } from '~/links/router';
import { openNew } from '~/navigation/navigation';
import { openUrl } from '~/platform/openUrl';

const outside = /^(https?|mailto|tel|whatsapp):/i;

/**
 * Opens the link of a banner. A link to our web site opens the screen of the app that belongs to it, an article of
 * the help centre opens the page `Help`, any other link leaves the app.
 */
export function useOpenLink() {
  const router = useLinkRouter();
  return useCallback(
    (url: string) => {
      if (url.startsWith(`${AppConfig.zenDeskURL}/hc/`)) openNew('Help', { uri: url });
      else if (outside.test(url) && !url.startsWith(AppConfig.baseURL)) void openUrl(url);
      else router.navigate(url);
    },
    [router],
  );
}
