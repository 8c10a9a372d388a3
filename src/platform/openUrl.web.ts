import type { OpenUrl } from './openUrl.types';
import { recordForTests } from './recorded.web';

// An address may come from the server, so allow none that would run as a script in this page.
const opens = /^(https?|mailto|tel|whatsapp):/i;

export const openUrl: OpenUrl = async (url) => {
  if (!opens.test(url)) return;
  recordForTests('openUrl', url);
  globalThis.open?.(url, '_blank', 'noopener');
};
