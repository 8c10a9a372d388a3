import { StyleSheet, View } from 'react-native';
import { Divider } from '~/ui/layout/Divider';
import { softShadow } from '~/ui/layout/shadow';
import { ThemeColors } from '~/ui/theme';
import { CartSellerSection, type CartSellerSectionProps } from './CartSellerSection';

/**
 * The card of a closet. All VIPs and celebrities share one card, which can be long. So each of them is a row of
 * the list, which renders only the visible rows, and each row draws its piece of the card.
 */
export const CartSellerGroupCard = ({ group, ...actions }: CartSellerSectionProps) => (
  <View style={[styles.row, group.opensCard && styles.above, group.closesCard && styles.below]}>
    <View
      style={[
        styles.card,
        group.opensCard ? styles.top : styles.fromAbove,
        group.closesCard ? styles.bottom : styles.goesOn,
      ]}
    >
      {!group.opensCard && <Divider color={ThemeColors.mediumGray} />}
      <CartSellerSection group={group} {...actions} />
    </View>
  </View>
);

const RADIUS = 8;
/**
 * Where the card continues in the next row, this much of it lies outside the row. The row cuts it off, with its
 * shadow.
 */
const HIDDEN = 10;
const styles = StyleSheet.create({
  row: { overflow: 'hidden', paddingHorizontal: 16 },
  above: { paddingTop: 6 },
  below: { paddingBottom: 8 },
  card: { backgroundColor: ThemeColors.white, boxShadow: softShadow },
  top: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  bottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  fromAbove: { marginTop: -HIDDEN, paddingTop: HIDDEN },
  goesOn: { marginBottom: -HIDDEN, paddingBottom: HIDDEN },
});
