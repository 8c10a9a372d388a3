import { memo, type ReactNode } from 'react';
import { View, type DimensionValue, type ListRenderItem, type ListRenderItemInfo } from 'react-native';

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  /** Its share of a grid: the last row may lack a neighbour. */
  width?: DimensionValue;
  /** What else the drawing depends on. */
  extraData?: unknown;
}

/** Drawn anew when its item or the way to draw it changes, not whenever the list is. */
export const Row = memo(function Row<Item>({ draw, width, ...info }: RowProps<Item>) {
  return width === undefined ? draw(info) : <View style={{ width }}>{draw(info)}</View>;
}) as <Item>(props: RowProps<Item>) => ReactNode;
