import { choose } from '~/platform/alert';
import type { PickedFile } from '~/platform/file.types';
import { papers } from '~/platform/papers';
import { pickPhotos } from '~/platform/photos';
import { isTooLarge } from '../attachments/isTooLarge';

export interface Receipt {
  /** The name that the server expects for the file in the upload. */
  part: 'image' | 'pdf';
  file: PickedFile;
}

async function pick(from: string | undefined) {
  if (from === 'PDF') return papers.pickPdf();
  if (!from) return undefined;
  const [photo] = await pickPhotos({ within: { width: 1024, height: 1024 }, quality: 70 });
  return photo;
}

/**
 * Lets the buyer choose the proof of a transfer. Resolves to undefined if she
 * chose nothing, or a file that can't be sent.
 */
export async function pickReceipt(): Promise<Receipt | undefined> {
  const from = await choose(['Galería', 'PDF']);
  const picked = await pick(from).catch(() => undefined);
  if (!picked || isTooLarge(picked.size)) return undefined;
  const { uri, type, name } = picked;
  return { part: from === 'PDF' ? 'pdf' : 'image', file: { uri, type, name } };
}
