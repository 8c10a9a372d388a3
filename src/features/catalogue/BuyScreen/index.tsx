/*
 * Draws a row of pills and, below it, the tab that belongs to the chosen pill. The chosen entry of
 * `tabs` is held in state and its component is rendered directly, so another pill unmounts the old
 * tab, with its local state, and mounts the new one. The tabs share one list ref, through which a
 * press scrolls to the start. Apart from that, each time the page comes into view the stored
 * search is reset.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { useInView } from '~/platform/inView';
import { useAppDispatch } from '~/state/hooks';
import { saveSearchText } from '~/state/searches/creators';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import type { ListRef } from '~/ui/list/List';
import { responsiveWidth } from '~/ui/theme';
import { closetListQuery } from '~/blocks/listing/queries';
import { BrandsTab } from './BrandsTab';
import { ClosetTypesTab } from './ClosetTypesTab';
import { ProductCategoriesTab } from './ProductCategoriesTab';
import { ShowroomsTab } from './ShowroomsTab';

/**
 * The position in this array is what `PillTabs` gets as `active` and what `choose` receives. The
 * first entry is the one shown at the start.
 */
const tabs = [
  { name: 'Productos', Tab: ProductCategoriesTab },
  { name: 'Zudevovoes', Tab: ClosetTypesTab },
  { name: 'Marcas', Tab: BrandsTab },
  { name: 'Showrooms', Tab: ShowroomsTab },
];

/** Clears the text, the order and the filters of the last search whenever the page gets the focus. */
function useFreshSearch() {
  const dispatch = useAppDispatch();
  const isInView = useInView();
  // Leaving the page also runs this effect, but then it returns early, so the stored search
  // changes only on arrival.
  useEffect(() => {
    if (!isInView) return;
    dispatch(saveSearchText(null));
    dispatch(closetListQuery.saveSort(null));
    dispatch(closetListQuery.saveFilters({}));
  }, [isInView, dispatch]);
}

export default function BuyScreen() {
  useHeader({ title: 'Comprar', back: null, right: ShopButtons });
  useFreshSearch();
  // Holds the entry itself and not a copy, because `tabs.indexOf(chosen)` finds it by identity.
  const [chosen, setChosen] = useState(tabs[0]!);
  const list = useRef<ListRef<ClosetRecord>>(null);
  // Pressing the active pill again leaves the state as it is, so only the scroll to the start has
  // an effect. The ref is empty while no list is attached to it, hence the `?.`.
  const choose = (i: number) => {
    setChosen(tabs[i]!);
    list.current?.scrollToOffset({ offset: 0 });
  };
  return (
    <ScreenSafeArea>
      <PillTabs
        label="Comprar"
        tabs={tabs}
        active={tabs.indexOf(chosen)}
        onPress={choose}
        pillWidth={PILL}
        style={styles.pills}
      />
      <chosen.Tab listRef={list} />
    </ScreenSafeArea>
  );
}

/** So wide that the third tab is cut off, even in a narrow window. That shows that there are more to the right. */
const PILL = Math.min(150, responsiveWidth(42));

const styles = StyleSheet.create({ pills: { paddingTop: 10, columnGap: 10 } });
