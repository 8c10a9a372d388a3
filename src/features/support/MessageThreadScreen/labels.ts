import { labelOf } from '~/base/labels/labelOf';
import type { ProductStatus } from '~/base/labels/products';

const statusLabels: Record<ProductStatus, string> = {
  STATUS_PENDING_APPROVAL: 'Pendiente',
  STATUS_PENDING_APPROVAL_EDITED: 'Pendiente',
  STATUS_PENDING_APPROVAL_CORRECTED: 'Pendiente',
  STATUS_LIVE: 'Disponible',
  STATUS_RESERVED: 'Reservado',
  STATUS_PAUSED: 'Pausado',
  STATUS_FINISHED: 'Vendido',
  STATUS_REJECTED: 'Rechazado',
  STATUS_VACATION: 'Pausado',
  STATUS_DELETED: 'Borrado',
};

/** The status of a product, as the buyer and the seller read it in a thread. */
export const getProductStatus = (status?: string | null) => labelOf(statusLabels, status);
