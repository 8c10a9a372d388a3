/*
 * Explains a reduced price in a coloured strip, and until when it holds. The price at the moment
 * `at` is compared with the agreed one to choose between two forms: a small label for an accepted
 * offer, or a wider block for a promotion, with a button for more information. If neither applies,
 * nothing is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { getOffsetDate } from '~/base/dates';
import { agreedPrice } from '~/base/offers';
import { freeShippingTexts } from '~/base/purchase/freeShipping';
import { priceOf, promotionOf } from '~/base/purchase/promotions';
import type { PromotionRecord } from '~/base/records/promotion';
import { terms } from '~/base/terms';
import { PromotionInfo } from '~/blocks/products/PromotionInfo';
import { getProductPromotion } from '~/blocks/products/promotions';
import { openUrl } from '~/platform/openUrl';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBlackText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Shown } from '../useShown';

const FreeShipping = () => (
  <View style={styles.message}>
    <ZofText fontSize={18} style={styles.centred}>
      {freeShippingTexts.forBuyers}
    </ZofText>
    <UnderlinedLinkButton
      text="acá "
      onPress={() => openUrl(AppConfig.zenDeskURL + freeShippingTexts.article)}
      textStyle={styles.link}
    />
  </View>
);

/**
 * A number is a percentage and gets "% off adicional" after it, while a text such as "3x2" stands
 * alone. The words in the date format are in square brackets, so that their letters aren't read as
 * parts of the date.
 */
function Promotion({ promotion: { type, date_end } }: { promotion: PromotionRecord }) {
  const { value } = getProductPromotion(type);
  // A type that has no value, such as one this app doesn't know, gets no banner.
  if (!value) return null;
  return (
    <View style={[styles.ground, styles.block]}>
      <ZofText fontSize={14} style={[styles.centred, styles.line]}>
        <ZofBlackText style={styles.value}>{value}</ZofBlackText>
        {typeof value === 'number' && '% off adicional'}
        {getOffsetDate(date_end)?.format(' [hasta el] D/M [a las] H:mm')}
      </ZofText>
      <PromotionInfo
        message={
          type === 'FREE_SHIPPING' ? (
            <FreeShipping />
          ) : (
            'Esta promoción se aplica automáticamente al momento de realizar la compra'
          )
        }
      />
    </View>
  );
}

/** Shows until when the price is reduced, because of an accepted offer or else a promotion of the seller. */
export function ProductPromotionBanner({ product, at }: Shown) {
  const { selling_price, offers, user } = product;
  const price = priceOf(product, at);
  // The offer counts only if it sets the price. With a selling price of 8, an agreed price of 7
  // and 40% off, the price is 4.8, so the promotion is shown. With "3x2" the price stays at 7, and
  // the offer is shown.
  const isOffer = price !== selling_price && price === agreedPrice(product, at);
  const promotion = promotionOf(user, at);
  if (!isOffer) return promotion && <Promotion promotion={promotion} />;
  // The live offer may be absent from the list. The label then reads just "En oferta", without a
  // date.
  const offer = offers?.find(({ status }) => status === 'STATUS_LIVE');
  return (
    <View style={[styles.ground, styles.label]}>
      <ZofText fontSize={14}>
        <ZofBlackText style={styles.value}>En oferta</ZofBlackText>
        {/* The time begins when the seller accepts the offer. */}
        {getOffsetDate(offer?.date_edited)?.add(terms.hoursOfOffer, 'hour').format(' [hasta el] D/M')}
      </ZofText>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { marginTop: 12, backgroundColor: 'rgba(239,235,106,0.5)' },
  label: { alignSelf: 'flex-start', paddingVertical: 6, paddingHorizontal: 10 },
  block: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingLeft: 10 },
  value: { color: ThemeColors.zofRed, fontSize: 14 },
  line: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  message: { marginTop: 20, alignItems: 'center' },
  link: { fontSize: 20 },
});
