/*
 * Asks the server for the two welcome campaigns and shows what each one gives. The two requests
 * are independent, so one gift can appear while the other is still missing. A campaign counts only
 * if it has a `type_parameter` other than zero; without any, nothing is drawn, not even the
 * heading.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { giftTerms } from '~/base/terms';
import { useAnswer } from '~/blocks/useAnswer';
import { getWelcomeBuyerCampaign, getWelcomeSellerCampaign } from '~/state/checkout/purchaseCreators';
import { useAppDispatch } from '~/state/hooks';
import { ZofBlackText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const Gift = ({ amount, text }: { amount: string; text: string }) => (
  <View>
    <ZofBlackText fontSize={40} style={styles.amount}>
      {amount}
    </ZofBlackText>
    <ZofMediumText fontSize={15} style={styles.text}>
      {text}
    </ZofMediumText>
  </View>
);

/** The gifts for a new member's first purchase and first sale. Empty if there is no such campaign. */
export function Gifts() {
  const dispatch = useAppDispatch();
  const { answer: buyer } = useAnswer('buyer', async () => {
    const last = await dispatch(getWelcomeBuyerCampaign());
    // A request that didn't end in `done` gives undefined, which looks the same as having no
    // campaign: the gift is left out and no error is shown.
    return getWelcomeBuyerCampaign.done.match(last) ? last.payload : undefined;
  });
  const { answer: seller } = useAnswer('seller', async () => {
    const last = await dispatch(getWelcomeSellerCampaign());
    return getWelcomeSellerCampaign.done.match(last) ? last.payload : undefined;
  });
  // Also true while both answers are on their way, so the heading never stands alone.
  if (!buyer?.type_parameter && !seller?.type_parameter) return null;
  // The same field means money for the buyer and a percentage for the seller: a seller value of 10
  // is shown as "10%". `!!` turns a zero into false, because React would otherwise try to render
  // the number itself.
  return (
    <View style={styles.gifts}>
      <ZofMediumText fontSize={18} style={styles.text}>
        Te regalamos
      </ZofMediumText>
      {!!buyer?.type_parameter && (
        <Gift amount={`$${formatPrice(buyer.type_parameter)}`} text={giftTerms(buyer)} />
      )}
      {!!seller?.type_parameter && (
        <Gift amount={`${seller.type_parameter}%`} text="de comisión en tu primera venta" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gifts: { rowGap: 10 },
  amount: { textAlign: 'center', color: ThemeColors.zofRed },
  text: { textAlign: 'center' },
});
