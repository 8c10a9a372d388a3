import { blamesSeller, type ProductToChange } from '~/base/orders/exchange';
import type { OrderRecord } from '~/base/records/order';
import type { ProductBeingChanged } from '~/state/order/state';

type Row = ProductBeingChanged & ProductToChange;

/** Photos and words are for a fault that the staff look at: those of a motive that was taken back stay here. */
export const asSent = (rows: ProductBeingChanged[], toOffice: boolean): Row[] =>
  rows
    .filter((row): row is Row => !!row.motive)
    .map((row) => (blamesSeller(row.motive) && !toOffice ? row : { ...row, images: [], comment: '' }));

/** The rows that wait to be sent, should they be of this order. */
export const rowsOf = ({ products }: OrderRecord, waiting: ProductBeingChanged[]): Row[] =>
  waiting.filter((row): row is Row => !!row.motive && products.some(({ id }) => id === row.id));
