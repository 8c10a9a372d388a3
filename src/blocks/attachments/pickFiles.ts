import { choose } from '~/platform/alert';
import type { PickedFile } from '~/platform/file.types';
import { papers } from '~/platform/papers';
import { pickPhotos } from '~/platform/photos';
import { isTooLarge } from './isTooLarge';

async function pickPdf(): Promise<PickedFile[]> {
  const paper = await papers.pickPdf();
  return paper && !isTooLarge(paper.size) ? [paper] : [];
}

const within = { width: 1024, height: 1024 };

async function pick(limit: number): Promise<PickedFile[]> {
  const from = await choose(['Galería', 'Documentos']);
  if (from === 'Documentos') return pickPdf();
  return from ? pickPhotos({ limit, videos: true, within, quality: 70 }) : [];
}

/**
 * Lets the user choose either photos and videos or one PDF. `limit` is the greatest number of photos and videos; 0
 * means any number. Resolves to an empty list if she chose nothing, or a file that can't be sent.
 */
export async function pickFiles(limit: number): Promise<PickedFile[]> {
  const picked = await pick(limit).catch(() => []);
  return picked.map(({ uri, type, name }) => ({ uri, type, name }));
}
