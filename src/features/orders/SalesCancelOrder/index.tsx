/*
 * Warns the seller of the consequences and cancels the sale when she confirms. `send` runs the
 * request and reports failures, and its result decides whether the success dialog opens. From
 * there she can only go on to her sales, not back to the form. If the order can no longer be
 * cancelled, she is told so and returned to the previous page instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { generalFailure, useSending } from '~/blocks/sending/useSending';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { cancelOrder } from '~/state/order/listCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Band } from '../shared/Band';
import { NoticePage } from '../shared/NoticePage';

/**
 * The texts also serve as React keys below, so no two may be equal.
 */
const consequences = [
  'Le devolveremos el dinero a la compradora y no vas a cobrar por estos productos',
  'Automáticamente recibirás una calificación negativa por falta de envío',
  'Tus productos se darán de baja (sin stock)',
];

/** The seller cancels a sale that she can't ship. The page first tells her the consequences. */
export default function SalesCancelOrder() {
  const { orderId } = useParams<'SalesCancelOrder'>();
  useHeader({ title: `Pedido ${orderId}` });
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const { isSending, send } = useSending();
  const [isDone, setIsDone] = useState(false);
  // The page of the order shows its present status.
  const late = {
    message: 'Este pedido ya no se puede cancelar.',
    isFinal: true,
    // Runs once the message is read, as trying again on this page would be pointless.
    onRead: () => navigation.goBack(),
  };
  const cancel = async () => {
    // Resolves to a boolean rather than throwing, so a failure needs no `catch` here.
    const isCancelled = await send('cancelar tu venta', cancelOrder(orderId), {
      news: `Cancelaste el pedido ${orderId}`,
      // Status 409 means that the order's state no longer allows it, and gets the message in
      // `late`. Other failures, such as a 400 or an answer without `meta`, get the general one,
      // after which the button can be pressed again.
      failure: (last) => (last.meta?.status === 409 ? late : generalFailure(last)),
    });
    // After a failure this stays false, so "LISTO!" can't appear for a sale that still stands.
    setIsDone(isCancelled);
  };
  // Used for closing the dialog as well as for its button, so both ways out end at the sales. The
  // dialog is hidden before the page below it is removed.
  const leave = () => {
    setIsDone(false);
    navigation.popTo('Sales');
  };
  return (
    <NoticePage
      head={<Band title={'Estás cancelando el pedido.\nTené en cuenta que:'} />}
      footer={
        <>
          <PrimaryButton text="OK, CANCELAR PEDIDO" loading={isSending} onPress={cancel} />
          <SecondaryButton text="Volver" onPress={navigation.goBack} />
        </>
      }
    >
      {consequences.map((text) => (
        <ZofText key={text} fontSize={18} style={styles.centred}>
          · {text}
        </ZofText>
      ))}
      <ActionModal visible={isDone} onClose={leave} primaryActionText="OK" onPrimaryAction={leave}>
        <ZofText fontSize={20} accessibilityRole="header" style={styles.title}>
          LISTO!
        </ZofText>
        <ZofText fontSize={16} style={styles.centred}>
          Pedido cancelado
        </ZofText>
      </ActionModal>
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  title: { marginBottom: 14, color: ThemeColors.zofRed, textAlign: 'center' },
});
