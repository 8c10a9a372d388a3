/*
 * Turns the items of any tab into rows for one list, and draws such a row as a closet card or as
 * up to two product cards.
 */
import { StyleSheet, View } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { ClosetCard } from '~/blocks/closets/ClosetCard';
import { ProductCard } from '~/blocks/products/ProductCard';

type Item = ProductRecord | ClosetRecord;

/**
 * One closet, or two products side by side. One list shows the rows of all tabs, because another list would mount
 * the header above it again.
 */
export interface Row {
  id: number;
  closet?: ClosetRecord;
  products?: ProductRecord[];
}

/**
 * Tells the two records apart by the field `products`, so a product record must never get a field
 * of that name.
 */
const isCloset = (item: Item): item is ClosetRecord => 'products' in item;

export function rowsOf(items: readonly Item[] = []): Row[] {
  // Products with the ids 7, 8 and 9 become two rows: 7 with 8, and 9 alone. A row has the id of
  // its first item, so when 10 is loaded later it joins row 9 without changing that id.
  const rows: Row[] = [];
  for (const item of items) {
    // Undefined at the start and after a closet, and then a product begins a new row.
    const last = rows.at(-1)?.products;
    if (isCloset(item)) rows.push({ id: item.id, closet: item });
    else if (last?.length === 1) last.push(item);
    else rows.push({ id: item.id, products: [item] });
  }
  return rows;
}

export const ClosetRow = ({ row, closetId }: { row: Row; closetId: number }) =>
  row.closet ? (
    <ClosetCard user={row.closet} />
  ) : (
    <View style={styles.row}>
      {row.products?.map((product, i) => (
        <View key={product.id} style={styles.half}>
          <ProductCard item={product} index={i} closetId={closetId} />
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 10 },
  half: { width: '50%' },
});
