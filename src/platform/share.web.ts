import { showAlert } from './alert';
import { recordForTests } from './recorded';
import type { Share } from './share.types';

export const share: Share = async (title, link) => {
  recordForTests('share', { title, link });
  try {
    if (navigator.share) return await navigator.share({ title, url: link });
    await navigator.clipboard.writeText(link);
    showAlert('Copiamos el enlace', link);
  } catch (error) {
    // An `AbortError` means that the user closed the share sheet. After any other error the link is shown, so
    // that she can copy it herself.
    if ((error as Error).name !== 'AbortError') showAlert(title, link);
  }
};
