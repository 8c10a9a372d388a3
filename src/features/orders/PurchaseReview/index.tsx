/*
 * Lets the buyer give stars and a message for an order and sends both. The page loads the order,
 * then Rating connects two hooks: useSending holds what was typed and the state of the sending,
 * and useReviewFields turns them into the inputs. After a successful sending the page of the
 * purchase opens.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { sendReview } from '~/state/order/creators';
import { useHeader } from '~/ui/header/useHeader';
import { emptyReview, useReviewFields } from '~/ui/inputs/useReviewFields';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { Loader } from '~/ui/layout/Loader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText, ZofText } from '~/ui/text';
import { useOrder } from '../shared/useOrder';

const placeholder =
  'Este mensaje se verá en el perfil de la vendedora.\n\nNo incluyas datos de contacto ni links o tu respuesta será bloqueada.';

function Rating({ order: { id: orderId, sellers } }: { order: OrderRecord }) {
  // The order's id is part of the key, so what was typed for one order doesn't appear in the
  // review of another: order 12 uses 'review 12'.
  const { typed, change, send, isSending } = useSending(`review ${orderId}`, emptyReview);
  const fields = useReviewFields({
    value: typed,
    onChange: change,
    placeholder,
    isLoading: isSending,
    onSend: () =>
      send('enviar tu calificación', sendReview(orderId, typed), {
        // Navigation waits for onDone. After a failure the buyer stays here with her text and can
        // send it again.
        onDone: () => navigate('PurchaseDetail', { orderId }),
      }),
  });
  // The stars scroll with the question, while the message field stays in its own box below the
  // scroll area. AboveKeyboard already makes room for the keyboard, so the scroll area's own
  // adjustment is off; otherwise the room could be added twice.
  return (
    <AboveKeyboard>
      <ScrollArea automaticallyAdjustKeyboardInsets={false} contentContainerStyle={styles.rating}>
        <ZofText fontSize={14}>Pedido {orderId}</ZofText>
        <ZofMediumText fontSize={19} style={styles.question}>
          Cómo calificarías tu compra a {sellers[0]?.username}?
        </ZofMediumText>
        {fields.stars}
        {isSending && (
          <View style={styles.spinner}>
            <Loader size="small" />
          </View>
        )}
        <ZofText fontSize={17} style={styles.question}>
          {isSending ? 'Enviando calificación...' : 'Dejale un mensaje a la vendedora!'}
        </ZofText>
      </ScrollArea>
      <View style={styles.box}>{fields.message}</View>
    </AboveKeyboard>
  );
}

/** The buyer reviews a purchase. */
export default function PurchaseReview() {
  useHeader({ title: 'Calificación' });
  const { orderId } = useParams<'PurchaseReview'>();
  // The key gives another order a fresh Rating, so no state of the hooks carries over from the
  // previous one.
  return (
    <ScreenSafeArea>
      <Ready of={useOrder(orderId)}>{(order) => <Rating key={order.id} order={order} />}</Ready>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', rowGap: 20, padding: 20 },
  question: { textAlign: 'center' },
  spinner: { height: 24 },
  box: { paddingVertical: 12, paddingHorizontal: 16 },
});
