import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { useAppDispatch } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import { PillButton } from '~/ui/buttons/PillButton';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import type { ListRef } from '~/ui/list/List';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { responsiveWidth } from '~/ui/theme';
import { closetListQuery } from '~/blocks/listing/queries';
import { BrandsTab } from './BrandsTab';
import { ClosetTypesTab } from './ClosetTypesTab';
import { ProductCategoriesTab } from './ProductCategoriesTab';
import { ShowroomsTab } from './ShowroomsTab';

const tabs = [
  { name: 'Productos', Tab: ProductCategoriesTab },
  { name: 'Zudevovoes', Tab: ClosetTypesTab },
  { name: 'Marcas', Tab: BrandsTab },
  { name: 'Showrooms', Tab: ShowroomsTab },
];

/** Clears the text, the order and the filters of the last search whenever the page gets the focus. */
function useFreshSearch() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    dispatch(saveSearchText(null));
    dispatch(closetListQuery.saveSort(null));
    dispatch(closetListQuery.saveFilters({}));
  }, [isFocused, dispatch]);
}

export default function BuyScreen() {
  useHeader({ title: 'Comprar', back: null, right: ShopButtons });
  useFreshSearch();
  const [chosen, setChosen] = useState(tabs[0]!);
  const pills = useRef<ComponentRef<typeof ScrollArea>>(null);
  const list = useRef<ListRef<ClosetRecord>>(null);
  const choose = (i: number) => {
    setChosen(tabs[i]!);
    list.current?.scrollToOffset({ offset: 0 });
    // Only two of the four tabs fit on a phone, so this scrolls to the chosen one.
    if (i < 2) pills.current?.scrollTo({ x: 0 });
    else pills.current?.scrollToEnd();
  };
  return (
    <ScreenSafeArea>
      <View>
        <ScrollArea
          ref={pills}
          horizontal
          accessibilityRole="radiogroup"
          accessibilityLabel="Comprar"
          contentContainerStyle={styles.pills}
        >
          {tabs.map((tab, i) => (
            <PillButton
              key={tab.name}
              text={tab.name}
              active={tab === chosen}
              onPress={() => choose(i)}
              style={styles.pill}
            />
          ))}
        </ScrollArea>
      </View>
      <chosen.Tab listRef={list} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  pills: { padding: 10, paddingBottom: 0, columnGap: 10 },
  // So wide that the third tab is cut off, even in a narrow window. That shows that there are more to the right.
  pill: { minWidth: Math.min(150, responsiveWidth(42)) },
});
