import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch } from '~/state/hooks';
import { resetProducts } from '~/state/product/creators';
import type { MyProductsTab } from '~/state/profile/tabs';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { Loader } from '~/ui/layout/Loader';
import type { ListRef } from '~/ui/list/List';
import { ThemeColors } from '~/ui/theme';
import { MyProductsProvider } from './MyProductsProvider';
import { TabPage } from './TabPage';
import { TabPills } from './TabPills';
import { tabs } from './tabs';
import { useActiveTab } from './useActiveTab';

/** All products of the signed-in seller, with a tab for each state that they can be in. */
export default function MyProducts() {
  useHeader({ title: 'Mis Productos' });
  const dispatch = useAppDispatch();
  const [active, choose] = useActiveTab();
  const [texts, setTexts] = useState<Partial<Record<MyProductsTab, string>>>({});
  const list = useRef<ListRef<ProductRecord>>(null);
  const places = useRef<Partial<Record<MyProductsTab, number>>>({});
  useFocusEffect(
    useCallback(() => {
      dispatch(resetProducts());
    }, [dispatch]),
  );
  const tab = tabs.find(({ name }) => name === active);
  return (
    <MyProductsProvider>
      <ScreenSafeArea style={styles.page}>
        <TabPills
          active={active}
          onChoose={choose}
          onPressAgain={() => list.current?.scrollToOffset({ offset: 0 })}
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
