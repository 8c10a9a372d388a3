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
    <View style={[styles.card, group.opensCard && styles.top, group.closesCard && styles.bottom]}>
      {!group.opensCard && <Divider color={ThemeColors.mediumGray} />}
      <CartSellerSection group={group} {...actions} />
    </View>
  </View>
);

const RADIUS = 8;
const styles = StyleSheet.create({
  // The shadow ends where the next piece begins.
  row: { overflow: 'hidden', paddingHorizontal: 16 },
  above: { paddingTop: 6 },
  below: { paddingBottom: 8 },
  card: { backgroundColor: ThemeColors.white, boxShadow: softShadow },
  top: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  bottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
