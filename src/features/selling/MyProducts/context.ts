import { createContext } from 'react';
import type { ProductRecord } from '~/base/records/product';
import type { DialogName } from './dialogs';

export interface MyProducts {
  isShowroom: boolean;
  isOnVacation: boolean;
  /** Opens a dialog for one product. Resolves when the dialog is closed and its request has finished. */
  show: (name: DialogName, product: ProductRecord) => Promise<void>;
}

export const MyProductsContext = createContext<MyProducts>({
  isShowroom: false,
  isOnVacation: false,
  show: async () => {},
});
