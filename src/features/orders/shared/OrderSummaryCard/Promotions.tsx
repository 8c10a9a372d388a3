/*
 * Lists the promotion discounts of one order or of a whole purchase, a row for each entry, closed
 * by a divider. The closing divider belongs to this block, so when there is nothing to list it
 * disappears with the rest and leaves no double line in the card.
 */
import { StyleSheet, View } from 'react-native';
import { labelOf } from '~/base/labels/labelOf';
import { promoTypeLabels } from '~/base/labels/promotions';
import { money } from '~/base/orders/summary';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { elipsisString } from '~/base/texts';
import { Divider } from '~/ui/layout/Divider';
import { ZofLightText, ZofText } from '~/ui/text';

/** The discounts that the closets' promotions gave. */
export function Promotions({ order }: { order: OrderRecord | OrderGroupRecord }) {
  const { total_products_promotion: total, totals_for_users_promotion: entries } = order;
  // The total only decides whether the block is shown and is never printed. A total of 0 hides the
  // block just as a missing one does.
  if (!total || !entries) return null;
  return (
    <>
      <ZofLightText fontSize={16}>Promociones</ZofLightText>
      {entries.map(({ promotion, user, amount }, index) => (
        <View key={index} style={styles.line}>
          <ZofText fontSize={14} style={styles.name}>
            {labelOf(promoTypeLabels, promotion)}
          </ZofText>
          <ZofLightText fontSize={14} style={styles.closet}>
            {elipsisString(user, 10)}
          </ZofLightText>
          <ZofLightText fontSize={16}>{money(amount, '-')}</ZofLightText>
        </View>
      ))}
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  name: { width: 90 },
  closet: { flex: 1 },
});
