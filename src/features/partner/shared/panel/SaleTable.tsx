import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { Divider } from '~/ui/layout/Divider';
import { Press } from '~/ui/press';
import { ZofBoldText } from '~/ui/text';

/** A missing amount counts as 0. */
export const pesos = (amount: number | null | undefined): string => `$${formatCurrency(amount ?? 0)}`;

/** The titles of the three columns of a table of sales. */
export const SaleHead = ({ titles }: { titles: readonly [string, string, string] }) => (
  <View>
    <View style={styles.head}>
      {titles.map((title, index) => (
        <View key={title} style={[styles.column, index === 0 && styles.first]}>
          <ZofBoldText fontSize={13} style={styles.centred}>
            {title}
          </ZofBoldText>
        </View>
      ))}
    </View>
    <Divider />
  </View>
);

/** A row of three `SaleColumn`s. */
export const SaleRow = ({ children }: { children: ReactNode }) => (
  <View>
    <View style={styles.row}>{children}</View>
    <Divider />
  </View>
);

interface SaleColumnProps {
  /** The first column is a bit wider, and its content is on the left. */
  first?: boolean;
  /** The background colour. */
  ground?: string;
  /** Makes the whole cell a button. */
  onPress?: () => void;
  children: ReactNode;
}

export function SaleColumn({ first, ground, onPress, children }: SaleColumnProps) {
  const style = [styles.column, first && styles.first, { backgroundColor: ground }];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Press onPress={onPress} style={style}>
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', height: 47 },
  row: { flexDirection: 'row', minHeight: 90 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 8 },
  // Wide enough for the longest name of a month.
  first: { flex: 1.3, alignItems: 'flex-start' },
  centred: { textAlign: 'center' },
});
