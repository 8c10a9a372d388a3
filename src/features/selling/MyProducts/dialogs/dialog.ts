import type { ProductRecord } from '~/base/records/product';

export interface ProductDialogProps {
  product: ProductRecord;
  /** `answer` is the request that the dialog has sent, if it hasn't finished yet. */
  onClose: (answer?: Promise<unknown>) => void;
}
