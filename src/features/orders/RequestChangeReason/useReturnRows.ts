import { MOST_EXCHANGE_PHOTOS } from '~/base/orders/exchange';
import type { OrderRecord } from '~/base/records/order';
import { useAppSelector } from '~/state/hooks';
import type { ChangePhoto, ProductBeingChanged } from '~/state/order/state';
import { useExchangeRequest } from '../shared/exchange/useExchangeRequest';

export type Row = ProductBeingChanged & { images: ChangePhoto[]; comment: string };

/** The products that the buyer returns, each with her reason, comment and photos, and the request for the exchange. */
export function useReturnRows({ id: orderId, products }: OrderRecord) {
  const { typed, change: keep, ...exchange } = useExchangeRequest(orderId);
  const chosen = useAppSelector(({ order }) => order.changeProducts);
  // After a failed request the page may open alone, and then the store doesn't have her choice.
  const isHers = chosen.some((row) => products.some(({ id }) => id === row.id));
  const rows = (isHers ? chosen : typed.rows).map((row): Row => ({
    images: [],
    comment: '',
    ...row,
    ...typed.rows.find(({ id }) => id === row.id),
  }));
  const change = (index: number, news: (row: Row) => Partial<Row>) =>
    keep({ rows: rows.map((row, i) => (i === index ? { ...row, ...news(row) } : row)) });
  const addPhotos = (index: number, photos: ChangePhoto[]) =>
    change(index, ({ images }) => ({ images: [...images, ...photos].slice(0, MOST_EXCHANGE_PHOTOS) }));
  return { rows, change, addPhotos, ...exchange };
}
