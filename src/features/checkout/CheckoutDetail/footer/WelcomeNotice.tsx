/*
 * Encourages a first-time buyer to reach the minimum of the welcome campaign. Her private stats
 * decide whether the campaign is requested at all, and its minimum then arrives through the store.
 * The cart's total is compared with it on each render, so the text follows her choice of closets.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { getWelcomeBuyerCampaign } from '~/state/checkout/purchaseCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Tells a buyer who has never bought anything how much is missing for her welcome discount. */
export function WelcomeNotice({ subTotal }: { subTotal: number }) {
  const dispatch = useAppDispatch();
  // While the stats are null, she doesn't count as a first-time buyer, so nothing is requested or
  // shown too early.
  const isFirst = useAppSelector(
    ({ auth }) => auth.statsPrivate !== null && !auth.statsPrivate.first_purchase_date,
  );
  // An undefined minimum becomes NaN here, which hides the notice below.
  const minimum = Number(useAppSelector(({ checkout }) => checkout.welcomeBuyerCampaign.order_min_cost));
  useEffect(() => {
    if (isFirst) void dispatch(getWelcomeBuyerCampaign());
  }, [isFirst, dispatch]);

  if (!isFirst || Number.isNaN(minimum)) return null;
  // With a minimum of 5000 and a total of 3800, 1200 is missing. At exactly 5000 it is 0, which
  // already counts as reached.
  const missing = minimum - subTotal;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Picture name="zap" size={16} tint={ThemeColors.white} />
        <ZofBoldText style={styles.text}>
          {missing > 0 ? 'Es tu primera compra!' : 'Es tu primera compra, felicitaciones!'}
        </ZofBoldText>
      </View>
      <ZofText style={styles.text}>
        {missing > 0
          ? `Sumá $${formatPrice(missing)}\npara poder usar tu descuento de bienvenida`
          : 'Acordate de aplicar tu descuento de Bienvenida!'}
      </ZofText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    marginBottom: 8,
    padding: 8,
    borderRadius: 11,
    backgroundColor: ThemeColors.yellow,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  text: { fontSize: 11.5, textAlign: 'center', color: ThemeColors.zofRed },
});
