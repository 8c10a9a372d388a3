import { useCallback } from 'react';
import { AppConfig } from '~/base/config';
import { useLinkRouter } from '~/links/router';
import { openNew } from '~/navigation/navigation';
import { openUrl } from '~/platform/openUrl';

const outside = /^(https?|mailto|tel|whatsapp):/i;

/** Where a banner leads: to a screen when the address is one of ours, else out of the app. An article opens over the page. */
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
