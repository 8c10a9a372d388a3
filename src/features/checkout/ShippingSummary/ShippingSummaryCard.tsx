import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { destinationKinds, placeLines } from '~/base/purchase/destinations';
import { sellerShippingTotal, type SellerShippingChoice } from '~/base/purchase/shipping';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Divider } from '~/ui/layout/Divider';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { SellerHeader } from '../shared/SellerHeader';
import { useChoice } from '../shared/useChoice';

interface ShippingSummaryCardProps {
  shipment: SellerShippingChoice;
  /** Opens the page where the buyer can change the shipping of this parcel. */
  onChange: (step: number) => void;
}

/** One seller's parcel: its destination, and the total of its products and its shipping. */
export function ShippingSummaryCard({ shipment, onChange }: ShippingSummaryCardProps) {
  const total = sellerShippingTotal(shipment, useChoice());
  const { seller, products } = shipment.estimateInfo;
  const { title, chosen = title } = destinationKinds[shipment.type];
  return (
    <ContentCard style={styles.card}>
      <SellerHeader seller={seller} products={products.length} />
      <Divider />
      <View style={styles.place}>
        <ZofMediumText fontSize={14}>{chosen}</ZofMediumText>
        {placeLines(shipment).map((line, i) => (
          <ZofText key={i} fontSize={13}>
            {line}
          </ZofText>
        ))}
        <UnderlinedLinkButton
          text="Cambiar medio de envío"
          onPress={() => onChange(shipment.step)}
          style={styles.link}
        />
      </View>
      <Divider />
      <View style={styles.total}>
        <ZofBoldText fontSize={14}>TOTAL</ZofBoldText>
        <ZofBoldText fontSize={14}>${formatCurrency(total)}</ZofBoldText>
      </View>
    </ContentCard>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 14 },
  place: { rowGap: 3 },
  // Negative, because the touch area of the link is higher than its text.
  link: { marginBottom: -12 },
  total: { flexDirection: 'row', justifyContent: 'space-between' },
});
