/*
 * Draws one card's progress towards free shipping as a bar, with a text below it. The campaigns
 * come from the store and the group from the cart, and both go through `freeShippingGoal`, whose
 * result decides whether there is anything to draw. One number, `share`, then drives the bar's
 * width as well as the choice between the next goal and the closing text.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { freeShippingFrom, freeShippingGoal, freeShippingTexts } from '~/base/purchase/freeShipping';
import { useAppSelector } from '~/state/hooks';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { CartSellerGroup } from '../groups';
import { CartPromotionBanner } from './CartPromotionBanner';

/** Shows how much is missing for free shipping of the products on this card. */
export function FreeShippingProgress({ group }: { group: CartSellerGroup }) {
  const campaigns = useAppSelector(({ checkout }) => checkout.freeShippingCampaigns);
  const goal = freeShippingGoal(group, campaigns);
  if (!goal) return null;
  // `cardTotal` also counts closets that aren't chosen, so ticking a closet doesn't move the bar.
  // If 7500 of a needed 10000 is reached, the share is 0.75 and the width "75%". The cap at 1
  // keeps the width within 100%.
  const share = Math.min(1, group.cardTotal / freeShippingFrom(goal.minimum));
  // `!!` matters here: React Native can't render a bare string inside a `View`, not even an empty
  // one.
  return (
    <View style={styles.block}>
      {!!goal.reached && (
        <CartPromotionBanner
          message={freeShippingTexts.reached(goal.reached)}
          boldText={freeShippingTexts.howToApply}
          icon={false}
          yellow={false}
        />
      )}
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${share * 100}%` }]} />
      </View>
      {share < 1 ? (
        <View style={styles.row}>
          <ZofText fontSize={13} style={styles.next}>
            {freeShippingTexts.name} {goal.next}
          </ZofText>
          <ZofBoldText fontSize={13}>${formatPrice(goal.minimum)}</ZofBoldText>
        </View>
      ) : (
        <ZofText fontSize={13}>{freeShippingTexts.allReached}</ZofText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 8 },
  track: { height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: ThemeColors.mediumGray },
  bar: { height: 5, backgroundColor: ThemeColors.zofRed },
  row: { flexDirection: 'row', columnGap: 10 },
  next: { flex: 1 },
});
