import { showAlert } from './alert';
import { record } from './recorded';
import type { Share } from './share.types';

export const share: Share = async (title, link) => {
  record('share', { title, link });
  try {
    if (navigator.share) return await navigator.share({ title, url: link });
    await navigator.clipboard.writeText(link);
    showAlert('Copiamos el enlace', link);
  } catch (error) {
    // The sheet was closed without a choice; or the page may not copy, and the link can be read at least.
    if ((error as Error).name !== 'AbortError') showAlert(title, link);
  }
};
