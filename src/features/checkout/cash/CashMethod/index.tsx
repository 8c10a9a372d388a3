/*
 * Closes a cash purchase by showing what is left to pay and the data to say at the counter. The
 * purchase is looked up by the `groupId` of the route and goes to `PaymentDataPage`, while the
 * counter data is added below it once the purchase has a payment record. The button to the
 * purchases is there in either case.
 */
import { StyleSheet, View } from 'react-native';
import { paymentLabel } from '~/base/orders/payment';
import type { PaymentRecord } from '~/base/records/checkout';
import { openMyPurchases } from '~/features/checkout/paying/openMyPurchases';
import { PaymentDataPage } from '~/features/checkout/lastPages/PaymentDataPage';
import { useBoughtGroup } from '~/features/checkout/lastPages/useBoughtGroup';
import { useParams } from '~/navigation/useParams';
import { openUrl } from '~/platform/openUrl';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ZofMediumText, ZofText } from '~/ui/text';
import { Branches } from '../Branches';
import { useCounterData } from '../useCounterData';

/** The last page of a payment in cash, with what the buyer needs at the counter. */
export default function CashMethod() {
  const dispatch = useAppDispatch();
  // This may be undefined, so the code below reads it with `?.` and `openMyPurchases` has to
  // accept that too.
  const group = useBoughtGroup(useParams<'CashMethod'>().groupId);
  return (
    <PaymentDataPage
      group={group}
      toDo="pagar"
      home
      below={
        <>
          {group?.financial_record_in && <AtCounter groupId={group.id} payment={group.financial_record_in} />}
          <SecondaryButton text="Ir a mis compras" onPress={() => dispatch(openMyPurchases(group))} />
        </>
      }
    />
  );
}

/**
 * This is a component of its own because `useCounterData` is a hook and needs a payment: the page
 * may render without one, and a hook can't be called under a condition.
 */
function AtCounter({ groupId, payment }: { groupId: number; payment: PaymentRecord }) {
  // The slip's address decides the whole block. With it, the buyer gets the instructions and their
  // button; without it, `useCounterData` adds the company and `Branches` may show its link.
  const { ref_url: slip } = payment;
  const data = useCounterData(payment, groupId);
  return (
    <>
      <View style={styles.data}>
        <ZofText fontSize={16}>
          Estos son los datos para realizar tu pago con {paymentLabel(payment)}:
        </ZofText>
        {Object.entries(data).map(([label, value]) => (
          <ZofMediumText key={label} selectable fontSize={18}>
            {label} {value}
          </ZofMediumText>
        ))}
        {slip ? (
          <ZofText fontSize={16}>Mirá el instructivo para pagarlo:</ZofText>
        ) : (
          <Branches {...payment} />
        )}
      </View>
      {!!slip && <PrimaryButton text="CÓMO PAGAR?" onPress={() => openUrl(slip)} />}
    </>
  );
}

// Aligned with the texts in the card above.
const styles = StyleSheet.create({ data: { rowGap: 14, paddingHorizontal: 20 } });
