import { StyleSheet, View } from 'react-native';
import { Divider } from '~/ui/layout/Divider';
import { softShadow } from '~/ui/layout/shadow';
import { ThemeColors } from '~/ui/theme';
import { CartSellerSection, type CartSellerSectionProps } from './CartSellerSection';

/**
 * A closet's card. That of the VIPs and celebrities has one row for each of them, so that the list draws only those in
 * sight: each row is a piece of it, from its upper edge to its lower one.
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
/** Its edge and the shadow there lie outside the row, which cuts them off. */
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
