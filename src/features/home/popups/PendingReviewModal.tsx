/*
 * Shows a dialog with stars and a message box for one finished order, and sends what was entered.
 * `useSending` holds the review being written, and `useReviewFields` turns that value and its
 * change handler into the two inputs, so stars and text are parts of one object. The dialog has no
 * open state of its own: the owner passes `visible` and must react to `onClose`. The layout
 * follows the keyboard, and a loader covers the content during a request.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { fontFamily } from '~/platform/fonts';
import { sendPendingReview } from '~/state/auth/accountCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { DialogFrame } from '~/ui/dialogs/DialogFrame';
import { emptyReview, useReviewFields } from '~/ui/inputs/useReviewFields';
import { Loader } from '~/ui/layout/Loader';
import { useKeyboardShown } from '~/ui/pickers/useKeyboardShown';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

interface PendingReviewModalProps {
  order: OrderRecord;
  visible: boolean;
  /**
   * Runs when the dialog is closed, on "Más tarde" and once a review has been sent; the call
   * carries nothing that tells these apart.
   */
  onClose: () => void;
}

const placeholder =
  'Este mensaje se verá en el perfil de la vendedora.\nNo incluyas datos de contacto ni links o tu respuesta será bloqueada.';

/** Asks a buyer how a finished purchase was. */
export function PendingReviewModal({ order, visible, onClose }: PendingReviewModalProps) {
  const { height } = useWindowDimensions();
  // The key contains the order id, so what is typed belongs to this purchase and not to the dialog
  // in general.
  const { typed, change, send, isSending } = useSending(`review ${order.id}`, emptyReview);
  const fields = useReviewFields({
    value: typed,
    onChange: change,
    placeholder,
    isLoading: isSending,
    // `onClose` is handed over as `onDone` and not called here, because a failed request has to
    // leave the dialog open with its stars and text.
    onSend: () => send('enviar tu calificación', sendPendingReview(order.id, typed), { onDone: onClose }),
  });
  const isWriting = useKeyboardShown();
  // Undefined for an order without sellers; the heading and the photo are then left out, while the
  // rest of the form still works.
  const seller = order.sellers[0];
  return (
    <DialogFrame
      visible={visible}
      onClose={onClose}
      place={styles.place}
      style={styles.card}
      contentStyle={[styles.content, !isWriting && { minHeight: height - 290 }]}
      footer={
        <PrimaryButton text="Más tarde" onPress={onClose} style={styles.later} textStyle={styles.bold} />
      }
    >
      {seller && (
        <ZofMediumText fontSize={19} accessibilityRole="header" style={styles.centred}>
          Cómo calificarías tu compra a {seller.username}?
        </ZofMediumText>
      )}
      {/* While the keyboard is open, there is no room for the photo and the titles. */}
      {seller && !isWriting && <UserPhoto media={seller.media} size={106} />}
      {fields.stars}
      {!isWriting && <Bought order={order} />}
      <ZofText fontSize={17} style={styles.centred}>
        Dejale un mensaje a la vendedora!
      </ZofText>
      <View style={styles.wide}>{fields.message}</View>
      {isSending && (
        <View style={styles.over}>
          <Loader />
        </View>
      )}
    </DialogFrame>
  );
}

function Bought({ order: { id, products } }: { order: OrderRecord }) {
  const titles = products.map(({ product }) => product.title);
  // `map` has made a new array, so `pop` leaves the order itself untouched. Titles A, B and C
  // become "A, B y C", and a single A stays "A". Without products there is no last title, and the
  // block is omitted.
  const last = titles.pop();
  if (!last) return null;
  return (
    <View style={styles.wide}>
      <ZofMediumText fontSize={16} style={styles.centred}>{`Pedido ${id} :`}</ZofMediumText>
      <ZofMediumText fontSize={16} style={styles.centred}>
        {titles.length ? `${titles.join(', ')} y ${last}` : last}
      </ZofMediumText>
    </View>
  );
}

const styles = StyleSheet.create({
  // The `minHeight` of the content leaves 100 above and below the card. Only longer content comes as near as this.
  place: { paddingVertical: 20, paddingHorizontal: 25 },
  card: { width: '100%', borderRadius: 20 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    rowGap: 12,
    paddingHorizontal: 35,
  },
  centred: { alignSelf: 'stretch', textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
  over: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.7)' },
  later: { backgroundColor: ThemeColors.darkGrey },
  bold: { fontFamily: fontFamily('Montserrat-Bold'), fontSize: 15, color: ThemeColors.white },
});
