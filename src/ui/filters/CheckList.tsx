import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import type { Id } from '~/base/address';
import { holdsId } from '~/base/filters';
import { Divider } from '../layout/Divider';
import { ScrollArea } from '../list/ScrollArea';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofText } from '../text';
import { filterSectionStyles as look } from './filterSectionStyles';

interface Item {
  id: Id;
  name: string;
}

interface CheckListProps<T extends Item> {
  /** When this is another array, the list scrolls back to its top. */
  items: readonly T[];
  /** The ids of the chosen items, which get a check mark. Without `checked` the rows are plain buttons. */
  checked?: readonly Id[];
  onPress: (item: T) => unknown;
}

/** The height of a row, including the line below it. */
const ROW = 46;
/** How many rows are rendered above and below the visible ones. */
const SPARE = 10;

/** A long list that scrolls inside a scrolling page. */
export function CheckList<T extends Item>({ items, checked, onPress }: CheckListProps<T>) {
  const scroller = useRef<ScrollView>(null);
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [items]);

  const latest = useRef(onPress);
  useLayoutEffect(() => {
    latest.current = onPress;
  });
  const press = useCallback((item: Item) => latest.current(item as T), []);

  // Not a `FlatList`: inside a scrolling page it would render all its rows, and React Native warns about it.
  const [top, setTop] = useState(0);
  const few = items.length < 5;
  const first = Math.max(0, Math.min(top, items.length - SPARE));
  const start = Math.max(0, first - SPARE);
  const shown = items.slice(start, first + 2 * SPARE);
  return (
    <ScrollArea
      ref={scroller}
      nestedScrollEnabled
      automaticallyAdjustKeyboardInsets={false}
      onScroll={({ nativeEvent }) => {
        setTop(Math.round(nativeEvent.contentOffset.y / ROW / SPARE) * SPARE);
      }}
      style={[look.brandScrollView, few && { height: 55 * items.length }]}
      contentContainerStyle={few ? styles.few : styles.many}
    >
      <View style={{ height: start * ROW }} />
      {shown.map((item) => (
        <CheckRow key={item.id} item={item} checked={checked && holdsId(checked, item.id)} onPress={press} />
      ))}
      <View style={{ height: (items.length - start - shown.length) * ROW }} />
    </ScrollArea>
  );
}

interface CheckRowProps {
  item: Item;
  checked?: boolean;
  onPress: (item: Item) => unknown;
}

const CheckRow = memo(function CheckRow({ item, checked, onPress }: CheckRowProps) {
  return (
    <>
      <Press
        accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
        aria-checked={checked}
        label={item.name}
        onPress={() => onPress(item)}
        style={look.brandItem}
      >
        <View style={look.brandItemIcon}>{checked && <Picture name="check/check" size={18} />}</View>
        <ZofText numberOfLines={1} style={look.brandItemText}>
          {item.name}
        </ZofText>
        <View style={look.brandItemIcon} />
      </Press>
      <Divider color="#F9BCBF" />
    </>
  );
});

const styles = StyleSheet.create({
  few: { flexGrow: 1, justifyContent: 'center' },
  many: { paddingTop: 10, paddingBottom: 20 },
});
