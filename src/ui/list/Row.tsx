import { memo, type ReactNode } from 'react';
import { View, type DimensionValue, type ListRenderItem, type ListRenderItemInfo } from 'react-native';

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  /** The width of an item in a grid. Otherwise the items of an incomplete last row would be wider. */
  width?: DimensionValue;
  /** Not used here, but the row re-renders when it changes. */
  extraData?: unknown;
}

/** Re-renders when its item, `draw` or `extraData` changes, but not whenever the list re-renders. */
export const Row = memo(function Row<Item>({ draw, width, ...info }: RowProps<Item>) {
  return width === undefined ? draw(info) : <View style={{ width }}>{draw(info)}</View>;
}) as <Item>(props: RowProps<Item>) => ReactNode;
