import { StyleSheet, View } from 'react-native';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { PaymentDataPage } from '~/features/checkout/lastPages/PaymentDataPage';
import { openUrl } from '~/platform/openUrl';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ZofMediumText, ZofText } from '~/ui/text';

/** The last page of a payment in cash, with the reference number that the buyer needs at the counter. */
export default function CashMethod() {
  const dispatch = useAppDispatch();
  const { ref_id, ref_url } =
    useAppSelector(({ checkout }) => checkout.orderConfirmation?.financial_record_in) ?? {};
  return (
    <PaymentDataPage
      home
      below={
        <>
          <View style={styles.reference}>
            <ZofMediumText fontSize={18}>Nro de referencia de pago: {ref_id}</ZofMediumText>
            <ZofText fontSize={16}>Mirá el instructivo para pagarlo:</ZofText>
          </View>
          <PrimaryButton text="CÓMO PAGAR?" disabled={!ref_url} onPress={() => ref_url && openUrl(ref_url)} />
          <SecondaryButton text="Ir a mis compras" onPress={() => dispatch(openMyPurchases())} />
        </>
      }
    />
  );
}

// Aligned with the texts in the card above.
const styles = StyleSheet.create({ reference: { rowGap: 14, paddingHorizontal: 20 } });
