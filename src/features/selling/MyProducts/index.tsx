/*
 * Puts the tab pills above the page of the active tab, and keeps what must outlast that page. The
 * page is keyed by the tab's name, so choosing another tab unmounts it with its state; the search
 * text is therefore kept in `texts` and the scroll offset in `places`, both by tab name. Until the
 * active name is found in `tabs`, a loader takes the page's place.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { useAppSelector } from '~/state/hooks';
import type { MyProductsTab } from '~/state/profile/tabs';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Loader } from '~/ui/layout/Loader';
import type { ListRef } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { MyProductsProvider } from './MyProductsProvider';
import { TabPage } from './TabPage';
import { tabs } from './tabs';
import { useActiveTab } from './useActiveTab';

/** All products of the signed-in seller, with a tab for each state that they can be in. */
export default function MyProducts() {
  useHeader({ title: 'Mis Productos' });
  const [active, choose] = useActiveTab();
  const totals = useAppSelector(({ auth }) => auth.totals_myproducts);
  const [texts, setTexts] = useState<Partial<Record<MyProductsTab, string>>>({});
  // Handed to the page of the active tab, so that pressing its pill again can scroll the list to
  // the top.
  const list = useRef<ListRef<ProductRecord>>(null);
  // A ref, not state, because storing an offset must not render the screen again.
  const places = useRef<Partial<Record<MyProductsTab, number>>>({});
  const tab = tabs.find(({ name }) => name === active);
  const press = (index: number) => {
    // The index is that of a pill, and the pills are made from this same array in the same order,
    // so there is an entry for it.
    const { name } = tabs[index]!;
    if (name === active) list.current?.scrollToOffset({ offset: 0 });
    else choose(name);
  };
  return (
    <MyProductsProvider>
      <ScreenSafeArea style={styles.page}>
        <PillTabs
          label="Mis Productos"
          tabs={tabs.map(({ name, label }) => ({ name: label, count: totals[name] }))}
          active={tabs.findIndex(({ name }) => name === active)}
          onPress={press}
          pillWidth={110}
        />
        {tab ? (
          <TabPage
            key={tab.name}
            tab={tab}
            listRef={list}
            text={texts[tab.name] ?? ''}
            type={(text) => setTexts({ ...texts, [tab.name]: text })}
            place={{
              get: () => places.current[tab.name],
              set: (offset) => {
                places.current[tab.name] = offset;
              },
            }}
          />
        ) : (
          <Loader />
        )}
      </ScreenSafeArea>
    </MyProductsProvider>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
