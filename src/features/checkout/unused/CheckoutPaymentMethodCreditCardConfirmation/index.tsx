/*
 * Shows the chosen card and its installments, and pays when the buyer confirms. What is shown
 * comes from the route's params, while what is paid with comes from the store at the moment of the
 * press. `useConfirmation` runs the payment and supplies the dialog, and a refusal starts the
 * checkout of this group again.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { formatCurrency } from '~/base/money';
import { startAgain } from '~/features/checkout/paying/startAgain';
import { useConfirmation } from '~/features/checkout/paying/useConfirmation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import type { AppState } from '~/state/store';
import { Loader } from '~/ui/layout/Loader';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ConfirmOrderLayout } from '../ConfirmOrderLayout';
import { PayingWithCard } from '../PayingWithCard';

/** Asks the buyer once more before she pays with the card that she has chosen. */
export default function CheckoutPaymentMethodCreditCardConfirmation() {
  const dispatch = useAppDispatch();
  const { groupId, data } = useParams<'CheckoutPaymentMethodCreditCardConfirmation'>();
  // Gives access to the store without a subscription, so changes in the store don't render the
  // page through this hook.
  const { getState } = useStore<AppState>();
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: 'Confirmá tu compra',
    payingTitle: 'Procesando tu pago',
    swipe: false,
    onRefused: () => dispatch(startAgain({ groupId })),
  });
  const pay = () => {
    const chosen = getState().checkout.purchases[groupId]?.paymentMethodSelected;
    // Without a chosen payment method nothing is sent.
    if (!chosen) return undefined;
    // The card's id goes on under the name `cardToken`. `useCredit` and `useRefunds` are taken out
    // here so that they don't reach `confirm`, and all other fields of the choice pass unchanged.
    const { cardId, useCredit, useRefunds, ...how } = chosen;
    return confirm({ ...how, cardToken: cardId }, '');
  };
  // The loader replaces the whole page during the payment, so the button can't be pressed twice.
  // This return must stay below the hooks, because React needs them to run in the same order at
  // each render.
  if (isPaying) return <Loader color={ThemeColors.black} />;

  const { installment, userData, cardData } = data;
  // The total comes from the plan and isn't calculated here. For 3 installments of 1000 with a
  // total of 3300, the summary shows 3 times 1000, and the row under the card shows `3 cuotas`
  // with 3300 beside it.
  const { installments, installment_amount: amount, total_amount: total } = installment;
  return (
    <ConfirmOrderLayout
      groupId={groupId}
      onConfirm={pay}
      processing={isPaying}
      totalText="Pagás"
      totalAmount={`${installments} x $${formatCurrency(amount)}`}
    >
      <PayingWithCard groupId={groupId}>
        <View style={styles.row}>
          <RemotePicture source={userData.secure_thumbnail} contentFit="contain" style={styles.brand} />
          <ZofMediumText fontSize={16}>
            **** {cardData?.token?.last_four_digits ?? userData.last_four_digits}
          </ZofMediumText>
        </View>
      </PayingWithCard>
      <View style={[styles.row, styles.plan]}>
        <ZofMediumText fontSize={15} style={styles.red}>
          {installments} {installments > 1 ? 'cuotas' : 'cuota'} de ${formatCurrency(amount)}
        </ZofMediumText>
        <ZofText fontSize={15}>${formatCurrency(total)}</ZofText>
      </View>
      {dialog}
    </ConfirmOrderLayout>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  brand: { width: 40, height: 30 },
  plan: { justifyContent: 'space-between', padding: 10 },
  red: { color: ThemeColors.zofRed },
});
