/*
 * Lists the cash networks allowed for a purchase and confirms it with the one the buyer picks.
 * `useCashMethods` supplies the list, the choice is kept here, and `useConfirmation` sends it and
 * reports through its dialog. Both dialogs are rendered beside the page, so they can appear over
 * it whatever the list holds.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CashMethodRecord } from '~/base/records/checkout';
import { paymentTypeToMethodKey } from '~/base/waysToPay';
import { PaymentMethodOption } from '~/features/checkout/shared/PaymentMethodOption';
import { startAgain } from '~/features/checkout/paying/startAgain';
import { useConfirmation } from '~/features/checkout/paying/useConfirmation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { EmptyState } from '~/ui/layout/EmptyState';
import { FooterPage } from '~/ui/layout/FooterPage';
import { Loader } from '~/ui/layout/Loader';
import { useCashMethods } from './useCashMethods';

/** The buyer chooses the cash network where she wants to pay. */
export default function CheckoutPaymentMethodCash() {
  const dispatch = useAppDispatch();
  const { groupId } = useParams<'CheckoutPaymentMethodCash'>();
  // While loading, `methods` is undefined; after a failure it is an empty list. That difference
  // matters, because the loader replaces the whole page and would hide `errorDialog` too.
  const { methods, errorDialog } = useCashMethods(groupId);
  // Nothing is chosen at first, so the button is disabled until the buyer picks a network. The
  // choice can't change while `isPaying` is true.
  const [chosen, setChosen] = useState<CashMethodRecord>();
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: 'Cómo querés pagar?',
    // A refusal starts the payment again for the same `groupId`.
    onRefused: () => dispatch(startAgain({ groupId })),
  });
  // The id of the network is sent as `mercadoPagoMethod`: choosing the one with id `pagofacil`
  // confirms with type `Mercadopago` and method `pagofacil`.
  const pay = ({ id }: CashMethodRecord) =>
    confirm({ paymentInType: 'Mercadopago', mercadoPagoMethod: id }, paymentTypeToMethodKey('Mercadopago'));

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!methods) return <Loader />;
  return (
    <>
      <FooterPage
        contentStyle={styles.content}
        footerStyle={styles.footer}
        footer={
          <PrimaryButton
            text="Confirmar"
            disabled={!chosen}
            loading={isPaying}
            onPress={() => chosen && pay(chosen)}
          />
        }
      >
        {methods.map((method) => (
          <PaymentMethodOption
            key={method.id}
            icon={{ uri: method.secure_thumbnail }}
            title={method.name}
            radioButton
            selectedOption={chosen}
            onPress={() => !isPaying && setChosen(method)}
          />
        ))}
        {methods.length === 0 && <EmptyState />}
      </FooterPage>
      {errorDialog}
      {dialog}
    </>
  );
}

const styles = StyleSheet.create({
  content: { rowGap: 12, padding: 20 },
  footer: { paddingVertical: 20 },
});
