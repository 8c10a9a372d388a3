import { createContext } from 'react';
import type { ProductRecord } from '~/base/records/product';
import type { DialogName } from './dialogs';

export interface MyProducts {
  isShowroom: boolean;
  isOnVacation: boolean;
  /** Opens the dialog in which the seller acts on one product. Ends when it is closed and the server has answered. */
  show: (name: DialogName, product: ProductRecord) => Promise<void>;
}

export const MyProductsContext = createContext<MyProducts>({
  isShowroom: false,
  isOnVacation: false,
  show: async () => {},
});
