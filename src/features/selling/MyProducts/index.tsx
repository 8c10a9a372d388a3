import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { resetProducts } from '~/state/product/creators';
import type { MyProductsTab } from '~/state/profile/tabs';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { MyProductsProvider } from './MyProductsProvider';
import { TabPage } from './TabPage';
import { TabPills } from './TabPills';
import { tabs } from './tabs';

/** What the user sells, or wants to sell, or has sold. */
export default function MyProducts() {
  useHeader({ title: 'Mis Productos' });
  const dispatch = useAppDispatch();
  const active = useAppSelector(({ profile }) => profile.activeTab);
  const [texts, setTexts] = useState<Partial<Record<MyProductsTab, string>>>({});
  const places = useRef<Partial<Record<MyProductsTab, number>>>({});
  useFocusEffect(
    useCallback(() => {
      void dispatch(getProductsTotal());
      dispatch(resetProducts());
    }, [dispatch]),
  );
  const tab = tabs.find(({ name }) => name === active)!;
  return (
    <MyProductsProvider>
      <ScreenSafeArea style={styles.page}>
        <TabPills active={active} />
        <TabPage
          key={active}
          tab={tab}
          text={texts[active] ?? ''}
          type={(text) => setTexts({ ...texts, [active]: text })}
          place={{
            get: () => places.current[active],
            set: (offset) => {
              places.current[active] = offset;
            },
          }}
        />
      </ScreenSafeArea>
    </MyProductsProvider>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.backgroundColor } });
