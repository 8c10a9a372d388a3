/*
 * Frames the chosen way to pay and lets the buyer go back to choose another. The edit button only
 * opens a question, and the move to the payment methods follows when she confirms it. The open or
 * closed state lives in `PaymentEditControl`, so the card's content comes from its parent and
 * isn't affected.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { IconButton } from '~/ui/buttons/IconButton';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ZofMediumText } from '~/ui/text';

/** The chosen way to pay, with a button to change it. */
export const PayingWithCard = ({ groupId, children }: { groupId: number; children: ReactNode }) => (
  <ContentCard style={styles.card}>
    <View style={styles.title}>
      <ZofMediumText fontSize={16}>Pagando con:</ZofMediumText>
      <PaymentEditControl groupId={groupId} />
    </View>
    {children}
  </ContentCard>
);

function PaymentEditControl({ groupId }: { groupId: number }) {
  const [isAsked, setAsked] = useState(false);
  return (
    <>
      <IconButton
        icon="edit"
        accessibilityLabel="Cambiar método de pago"
        small
        onPress={() => setAsked(true)}
      />
      <ConfirmModal
        visible={isAsked}
        title="Cambiar método de pago"
        message="Estas segura que querés hacer esta acción?"
        onConfirm={() => {
          // Closes the question before leaving. This page can stay mounted under the next one, and
          // the dialog would otherwise still be open when the buyer comes back.
          setAsked(false);
          navigate('CheckoutPaymentMethod', { groupId });
        }}
        onCancel={() => setAsked(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { rowGap: 10, borderRadius: 20 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
