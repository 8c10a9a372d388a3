import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getProductsTotal } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { resetProducts } from '~/state/product/creators';
import { setStateActiveTab } from '~/state/profile/ownProductCreators';
import type { MyProductsTab } from '~/state/profile/tabs';
import { PillButton } from '~/ui/buttons/PillButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { MyProductsProvider } from './MyProductsProvider';
import { TabPage } from './TabPage';
import { tabs } from './tabs';

/** What the user sells, or wants to sell, or has sold. */
export default function MyProducts() {
  useHeader({ title: 'Mis Productos' });
  const dispatch = useAppDispatch();
  const active = useAppSelector(({ profile }) => profile.activeTab);
  const totals = useAppSelector(({ auth }) => auth.totals_myproducts);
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
        <View>
          <ScrollArea horizontal accessibilityRole="radiogroup" contentContainerStyle={styles.tabs}>
            {tabs.map(({ name, label }) => (
              <PillButton
                key={name}
                text={label}
                additionalText={totals[name]}
                active={name === active}
                onPress={() => dispatch(setStateActiveTab(name))}
                style={styles.tab}
              />
            ))}
          </ScrollArea>
        </View>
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

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  tabs: { flexGrow: 1, columnGap: 5, paddingTop: 20, paddingHorizontal: 10 },
  tab: { minWidth: 110 },
});
