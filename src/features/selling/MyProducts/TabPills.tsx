import { useEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import type { MyProductsTab } from '~/state/profile/tabs';
import { PillButton } from '~/ui/buttons/PillButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { tabs } from './tabs';

const WIDTH = 110;
const GAP = 5;

interface TabPillsProps {
  active?: MyProductsTab;
  onChoose: (tab: MyProductsTab) => void;
  /** Called when the user presses the active tab. */
  onPressAgain: () => void;
}

/** The row of tabs, with the number of products in each. */
export function TabPills({ active, onChoose, onPressAgain }: TabPillsProps) {
  const totals = useAppSelector(({ auth }) => auth.totals_myproducts);
  const row = useRef<ComponentRef<typeof ScrollArea>>(null);
  const place = tabs.findIndex(({ name }) => name === active);
  // Scrolls to the pill before the active one, so that both are visible.
  useEffect(() => row.current?.scrollTo({ x: (place - 1) * (WIDTH + GAP) }), [place]);
  return (
    <View>
      <ScrollArea ref={row} horizontal accessibilityRole="radiogroup" contentContainerStyle={styles.row}>
        {tabs.map(({ name, label }) => (
          <PillButton
            key={name}
            text={label}
            additionalText={totals[name]}
            active={name === active}
            onPress={() => (name === active ? onPressAgain() : onChoose(name))}
            style={styles.pill}
          />
        ))}
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, columnGap: GAP, paddingTop: 20, paddingHorizontal: 10 },
  pill: { minWidth: WIDTH },
});
