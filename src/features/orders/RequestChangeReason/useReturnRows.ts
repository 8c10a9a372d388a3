import { useState } from 'react';
import { MOST_EXCHANGE_PHOTOS } from '~/base/orders/exchange';
import { useAppSelector } from '~/state/hooks';
import type { ChangePhoto, ProductBeingChanged } from '~/state/order/state';

export type Row = ProductBeingChanged & { images: ChangePhoto[]; comment: string };

/** The products that the buyer returns, each with her reason, comment and photos. */
export function useReturnRows() {
  const chosen = useAppSelector(({ order }) => order.changeProducts);
  const [rows, setRows] = useState(() => chosen.map((row): Row => ({ ...row, images: [], comment: '' })));
  const change = (index: number, news: (row: Row) => Partial<Row>) =>
    setRows((old) => old.map((row, i) => (i === index ? { ...row, ...news(row) } : row)));
  const addPhotos = (index: number, photos: ChangePhoto[]) =>
    change(index, ({ images }) => ({ images: [...images, ...photos].slice(0, MOST_EXCHANGE_PHOTOS) }));
  return { rows, change, addPhotos };
}
