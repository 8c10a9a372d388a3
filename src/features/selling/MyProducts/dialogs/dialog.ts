import type { ProductRecord } from '~/base/records/product';

export interface ProductDialogProps {
  product: ProductRecord;
  /** With the server's answer, where one is still on its way. */
  onClose: (answer?: Promise<unknown>) => void;
}
