import { labelOf } from './labels/labelOf';

/** Shown to a user whom the seller has blocked. The server sends the same text. */
export const blockedText =
  'La vendedora bloqueó a tu usuario para que no puedas interactuar con sus productos.';

const dialogTexts = {
  'Selling price cant be higher than original price':
    'El precio de venta no puede ser mayor al precio original',
  'Price must be int': 'El precio debe ser entero',
  'Price must be higher than zero': 'El precio debe ser mayor a cero',
  'Invalid status for product': 'Estado inválido para el producto',
  "Product can't have pending or live offers":
    'El producto no puede estar pendiente o poseer ofertas activas',
  'Stock must be int': 'El stock debe ser entero',
  'Stock must be higher than zero': 'El stock debe ser mayor a cero',
  'Only Showrooms can manage stock': 'Solo los Showrooms pueden manejar el stock',
  'Offer is lower than a previous offer': 'Tu oferta es demasiado baja',
  'The offer is lower than the min required': 'Tu oferta es demasiado baja',
  'An offer is already live on the product': 'El producto ya esta en oferta',
  'User has already offered on this product': 'Ya has ofertado en este producto',
  "Showrooms don't accept offers": 'La vendedora no acepta ofertas',
  'The offer has to be lower than the selling price': 'Tu oferta tiene que\nser menor al precio de venta',
  'Product is not live': 'El producto ya esta vendido',
  "Can't offer on your own product": 'No puedes ofertar en\ntu propio producto',
  [blockedText]: blockedText,
};

/** The text for an error message of the server. Undefined if the message is only for developers. */
export const knownError = (message?: string | null): string | undefined =>
  labelOf(dialogTexts, message) || undefined;

/** The same for a dialog, which always needs a text. */
export const modalErrors = (message?: string | null): string =>
  knownError(message) ?? 'Algo salió mal. Vuelve a intentarlo.';

/**
 * Errors with "Error 5" in their message need the help desk, so the user reads that message. Undefined for
 * all others.
 */
export const supportText = (message: unknown): string | undefined =>
  typeof message === 'string' && message.includes('Error 5')
    ? `${message}: Contactá a atención al cliente`
    : undefined;

/** Shown if the response to a request was lost, so that the request may have been carried out. */
export const unsureText =
  'No recibimos la respuesta: puede que ya esté hecho. Si volvés a intentarlo, antes nos fijamos.';

const rejectionLabels = {
  REJECTION_PHOTO_QUALITY: 'Foto',
  REJECTION_PHOTO_BORDERS: 'Foto',
  REJECTION_DUPLICATE: 'Duplicado',
  REJECTION_STOCK: 'Stock',
  REJECTION_DATA: 'Datos',
  REJECTION_CATEGORY: 'Categoria',
  REJECTION_USED: 'Usado',
  REJECTION_PRICE: 'Precio',
  REJECTION_PRODUCT: 'Producto',
  REJECTION_PHOTO_MISSING: 'Foto',
  REJECTION_MAPPING: 'Categoría',
  REJECTION_REPLICA: 'Réplica',
  REJECTION_BRAND: 'Marca',
  REJECTION_COPYRIGHT: 'Foto',
};
export type RejectionCode = keyof typeof rejectionLabels;

/** Why a product was rejected, in a word. */
export const photoErrors = (code?: string | null): string =>
  labelOf(rejectionLabels, code) || 'No determinado';
