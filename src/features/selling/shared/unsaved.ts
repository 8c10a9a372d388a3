import type { ProductRecord } from '~/base/records/product';
import { workOn } from '~/blocks/sending/unsent';
import { useSending } from '~/blocks/sending/useSending';
import { photosOf } from '~/state/product/changes';
import type { EditedPhoto } from '~/state/sell/photo';

const fieldsOf = (productId: number) => `fields of product ${productId}`;
const imagesOf = (productId: number) => `photos of product ${productId}`;

const noChanges = { changes: {} as Partial<ProductRecord> };
/** The fields of a product on sale that the seller has changed and not saved yet. */
export const useChanges = (productId: number) => useSending(fieldsOf(productId), noChanges);

/** `files` are the photos as they are sent. `before`: those that the product had then. */
const noPhotos = { photos: [] as EditedPhoto[], files: [] as string[], before: '' };
/** Its new photos, if they couldn't be saved. */
export function useNewPhotos(product: ProductRecord | undefined) {
  const { typed, ...work } = useSending(imagesOf(product?.id ?? 0), noPhotos);
  // If the photos are other ones now, the server has saved them all the same.
  const isSaved = !!product && typed.before !== photosOf(product);
  return { ...work, waiting: isSaved ? noPhotos : typed };
}

/** Resolves when nothing of the product is on its way any more, so that it can be loaded again. */
export const whenSaved = (productId: number): Promise<unknown> =>
  Promise.all([fieldsOf, imagesOf].map((about) => workOn(about(productId)).sending));

/** For `useLeavingQuestion` on all pages that change a published product. */
export const unsavedQuestion = {
  title: 'Tenés cambios sin guardar',
  message: 'Si salís ahora, se pierden.',
  stayText: 'SEGUIR EDITANDO',
  leaveText: 'Salir sin guardar',
};
