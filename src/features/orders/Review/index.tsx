/*
 * Shows a buyer's review and lets the seller write one answer to it. The order comes complete in
 * the route params, so nothing is loaded here. The typed text lives in useSending, which also
 * sends it; after a success the page goes back to where it was opened.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { reviewText } from '~/base/moderated';
import type { OrderRecord } from '~/base/records/order';
import { useSending } from '~/blocks/sending/useSending';
import { useParams } from '~/navigation/useParams';
import { sendAnswer } from '~/state/order/creators';
import { useHeader } from '~/ui/header/useHeader';
import { ReviewMessageInput } from '~/ui/inputs/ReviewMessageInput';
import { StarRating } from '~/ui/inputs/StarRating';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { SpeechBubble } from '~/ui/SpeechBubble';
import { ZofMediumText, ZofText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';

/**
 * The review can be absent from the order. The rating and the bubble then have nothing to show,
 * and submit does nothing.
 */
function Answer({ order: { id, buyer, review } }: { order: OrderRecord }) {
  const navigation = useNavigation();
  // The key contains the order id, so that answers to different orders are kept apart.
  const { typed, change, send, isSending } = useSending(`answer ${id}`, { answer: '' });
  // The guard is needed because the request takes review.id. Going back hangs on onDone, so a
  // failed request leaves the seller on the page, with her text still in the field.
  const submit = () =>
    review &&
    send('enviar tu respuesta', sendAnswer(id, review.id, typed.answer), { onDone: navigation.goBack });
  // The input stands outside the scroll area but inside AboveKeyboard, so it stays in view while a
  // long review scrolls. The scroll area's own keyboard insets are turned off.
  return (
    <AboveKeyboard>
      <ScrollArea automaticallyAdjustKeyboardInsets={false} contentContainerStyle={styles.review}>
        <ZofMediumText fontSize={14} style={styles.centred}>
          Calificación
        </ZofMediumText>
        <View style={styles.buyer}>
          <UserPhoto small media={buyer.media} size={70} />
          <View style={styles.name}>
            <ZofMediumText fontSize={17}>{buyer.username}</ZofMediumText>
            <StarRating count={review?.stars} />
          </View>
        </View>
        <SpeechBubble style={styles.bubble}>
          <ZofText fontSize={17}>{review && reviewText(review, '')}</ZofText>
        </SpeechBubble>
      </ScrollArea>
      <View style={styles.box}>
        <ReviewMessageInput
          placeholder="No incluyas datos de contacto ni links o tu respuesta será bloqueada."
          value={typed.answer}
          onChangeText={(answer) => change({ answer })}
          disabled={!typed.answer}
          isLoading={isSending}
          onPress={submit}
        />
      </View>
    </AboveKeyboard>
  );
}

/** The seller answers a buyer's review. */
export default function Review() {
  // This is the order as it was when the page was opened. Later changes to it in the store don't
  // reach this page.
  const { order } = useParams<'Review'>();
  useHeader({ title: `Pedido ${order.id}` });
  return (
    <ScreenSafeArea>
      <Answer order={order} />
    </ScreenSafeArea>
  );
}

/**
 * flexShrink lets a long user name give way beside the photo instead of pushing the row beyond the
 * screen.
 */
const styles = StyleSheet.create({
  review: { rowGap: 16, padding: 20 },
  centred: { textAlign: 'center' },
  buyer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 14 },
  name: { flexShrink: 1, rowGap: 6 },
  bubble: { alignSelf: 'center', width: '80%' },
  box: { paddingVertical: 12, paddingHorizontal: 16 },
});
