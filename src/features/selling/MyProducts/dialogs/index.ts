/*
 * Maps the names that `show` accepts to components with the same props, so the provider can render
 * whichever was asked for.
 */
import { ChangePriceModal, ChangeStockModal } from './values';
import {
  DeleteProductModal,
  PauseProductModal,
  RepublishProductModal,
  UnpauseProductModal,
} from './questions';
import { RejectionReasonModal } from './RejectionReasonModal';

/** The dialogs that a row can open. */
export const dialogs = {
  price: ChangePriceModal,
  stock: ChangeStockModal,
  delete: DeleteProductModal,
  pause: PauseProductModal,
  resume: UnpauseProductModal,
  republish: RepublishProductModal,
  reason: RejectionReasonModal,
};
/**
 * Follows the keys above, so a new entry needs no second list.
 */
export type DialogName = keyof typeof dialogs;
