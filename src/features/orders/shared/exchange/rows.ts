import { blamesSeller, type ProductToChange } from '~/base/orders/exchange';
import type { OrderRecord } from '~/base/records/order';
import type { ProductBeingChanged } from '~/state/order/state';

type Row = ProductBeingChanged & ProductToChange;

/**
 * The products as they are sent. Only the staff need photos and comments, to check a fault. So these are removed
 * if the buyer has changed the reason to one that they don't check.
 */
export const asSent = (rows: ProductBeingChanged[], toOffice: boolean): Row[] =>
  rows
    .filter((row): row is Row => !!row.motive)
    .map((row) => (blamesSeller(row.motive) && !toOffice ? row : { ...row, images: [], comment: '' }));

/** The products in the store that are ready to be sent. None if they belong to another order. */
export const rowsOf = ({ products }: OrderRecord, waiting: ProductBeingChanged[]): Row[] =>
  waiting.filter((row): row is Row => !!row.motive && products.some(({ id }) => id === row.id));
