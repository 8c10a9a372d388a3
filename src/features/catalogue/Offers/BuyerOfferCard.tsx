/*
 * Draws a product with the user's offer for it and a button to buy it. `offerStageOf` turns the
 * first offer into an amount, texts and a colour, while `priceOf` gives what the product costs
 * now. Pressing the product opens its page; the button lies outside that area and goes to the
 * checkout instead.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { priceOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { softShadow } from '~/ui/layout/shadow';
import { openProduct } from '~/navigation/openPage';
import { Press } from '~/ui/press';
import { ProductImage } from '~/blocks/products/ProductImage';
import { TimeToAnswer } from '~/blocks/TimeToAnswer';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { offerStageOf } from './stages';

interface BuyerOfferCardProps {
  /** The first of its `offers` is the user's own. */
  data: ProductRecord;
  /** Puts the product into the cart. */
  handleBuyProductAction: (productId: number) => unknown;
}

/**
 * In JSX the `$` is plain text before the formatted value, not part of a template.
 */
const Amount = ({ value, caption }: { value: number; caption: string }) => (
  <View>
    <ZofMediumText fontSize={17}>${formatCurrency(value)}</ZofMediumText>
    <ZofText fontSize={12} style={styles.caption}>
      {caption}
    </ZofText>
  </View>
);

/** A product, and the state of the user's offer for it. */
export function BuyerOfferCard({ data, handleBuyProductAction }: BuyerOfferCardProps) {
  // Undefined when `offers` is empty. The card then has no stage, just as for an offer that is
  // over.
  const [offer] = data.offers;
  // Without a stage the second amount, the status and the time are left out, but the product can
  // still be bought.
  const stage = offerStageOf(offer);
  // A promotion can replace the price of an accepted offer.
  const price = priceOf(data);
  // Doesn't wait for the cart request, so the checkout opens at once while the request is still on
  // its way.
  const buy = () => {
    void handleBuyProductAction(data.id);
    navigate('CheckoutDetail');
  };
  // The present price is shown only if it differs from the amounts beside it. With an original
  // price of 7999 and an accepted offer of 5000, a price of 6399.20 appears as a third amount,
  // while a price of 5000 would only repeat the second. Without a stage it is compared with the
  // original price alone.
  return (
    <View style={styles.card}>
      <Press onPress={() => openProduct(data.id)} style={styles.product}>
        <ProductImage source={data.main_image?.product_small} contentFit="contain" style={styles.photo} />
        <View style={styles.texts}>
          <ZofMediumText fontSize={18}>{data.title}</ZofMediumText>
          <ZofText fontSize={14}>Talle {data.size.name}</ZofText>
          <View style={styles.amounts}>
            <Amount value={data.selling_price} caption="Precio original" />
            {stage && <Amount value={stage.amount} caption={stage.caption} />}
            {![data.selling_price, stage?.amount].includes(price) && (
              <Amount value={price} caption="Precio actual" />
            )}
          </View>
          {stage && (
            <View>
              <ZofMediumText fontSize={13} style={[styles.status, { color: stage.color }]}>
                {stage.status}
              </ZofMediumText>
              <ZofLightText fontSize={13} style={{ color: stage.color }}>
                <TimeToAnswer since={offer?.date_edited} kind={stage.time} />
              </ZofLightText>
            </View>
          )}
        </View>
      </Press>
      <PrimaryButton text="Comprar" onPress={buy} style={styles.buy} />
    </View>
  );
}

/**
 * `flex` gives the texts the width that the photo leaves, and `flexWrap` moves an amount to the
 * next line when the row is full.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 11, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  product: { flexDirection: 'row', columnGap: 14, padding: 14 },
  photo: { width: 90, height: 110, borderRadius: 6 },
  texts: { flex: 1, rowGap: 6 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 6 },
  caption: { color: ThemeColors.warmGray },
  status: { textTransform: 'uppercase' },
  buy: { marginHorizontal: 14, marginBottom: 14 },
});
