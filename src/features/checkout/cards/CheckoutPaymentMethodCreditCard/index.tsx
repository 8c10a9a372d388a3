/*
 * Lists the saved cards that `useCards` returns for one purchase and sends the buyer on: a saved
 * card opens the page for its security code, and the last row opens the form for a new one.
 * Deleting takes two steps. The delete button of a row only marks the card, which opens the
 * dialog; the dialog's main button then calls `remove`, and the row goes once `useCards` leaves
 * that id out of its list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { CardRecord } from '~/base/records/checkout';
import { PaymentMethodOption } from '~/features/checkout/shared/PaymentMethodOption';
import { TotalFooter } from '~/features/checkout/shared/TotalFooter';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { selectAmountToPay } from '~/state/checkout/selectors';
import { useAppSelector } from '~/state/hooks';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { CardRow } from './CardRow';
import { useCards } from './useCards';

/** The buyer chooses one of her saved cards, or a new one. */
export default function CheckoutPaymentMethodCreditCard() {
  useHeader({ title: '¿Cómo querés pagar?' });
  const { groupId } = useParams<'CheckoutPaymentMethodCreditCard'>();
  const amount = useAppSelector((state) => selectAmountToPay(state, groupId));
  const { cards, loading, failed, retry, remove } = useCards(groupId);
  // The card that the dialog asks about. The dialog is visible exactly while this is set.
  const [marked, setMarked] = useState<CardRecord>();
  const [problem, setProblem] = useState<string>();
  // With a card this opens the dialog, without one it closes it. Both clear the old error, so the
  // reason why one card couldn't be deleted isn't shown for the next.
  const mark = (card?: CardRecord) => {
    setMarked(card);
    setProblem(undefined);
  };
  // `marked!` relies on the dialog being visible only while a card is marked. If `remove` resolves
  // to a text, the dialog stays open with it, and the buyer can try again or cancel.
  const removeMarked = async () => {
    const why = await remove(marked!);
    if (why) setProblem(why);
    else mark();
  };

  // Has to stay below the hooks, because React needs the same hooks in every render.
  if (loading) return <Loader />;
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.cards}>
        {failed && (
          <View style={styles.unread}>
            <ZofText fontSize={15}>No pudimos cargar tus tarjetas.</ZofText>
            <UnderlinedLinkButton text="Reintentar" onPress={retry} />
          </View>
        )}
        {cards.map((card) => (
          <CardRow
            key={card.id}
            card={card}
            onPress={() => openNew('SecurityCodeScreen', { groupId, data: { card } })}
            onDelete={() => mark(card)}
          />
        ))}
        <View style={styles.new}>
          <PaymentMethodOption
            icon="credit-card"
            title="Nueva tarjeta"
            onPress={() => openNew('AddCreditCardScreen', { groupId })}
            chevron
          />
        </View>
      </ScrollArea>
      <TotalFooter amount={formatCurrency(amount)} />
      <ActionModal
        visible={!!marked}
        noClose
        primaryActionText="ELIMINAR"
        onPrimaryAction={removeMarked}
        closeText="Cancelar"
        onSecundaryAction={() => mark()}
      >
        <DialogTitle>Eliminar Tarjeta</DialogTitle>
        <DialogMessage>¿Estas segura que querés eliminar esta tarjeta?</DialogMessage>
        {!!problem && <DialogMessage>{problem}</DialogMessage>}
      </ActionModal>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  cards: { paddingVertical: 14, rowGap: 2 },
  unread: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 20,
  },
  new: { paddingHorizontal: 20, paddingVertical: 6 },
});
