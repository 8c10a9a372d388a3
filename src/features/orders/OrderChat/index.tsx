/*
 * Shows the conversation of one order, with the other person on top, the messages in the middle
 * and a text field below. OrderChat loads the order first and mounts Chat only when it is there,
 * so Chat can read the order without checks. Chat takes the messages, the text being written and
 * the error dialog from useOrderChat, which share one state: a sent message appears in the list
 * without another loading. Once the order has been over for long enough, a notice replaces the
 * text field, while the messages can still be read.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import dayjs from '~/base/dayjs';
import type { CommentRecord } from '~/base/records/comment';
import type { OrderRecord } from '~/base/records/order';
import { CommentBubble } from '~/blocks/conversation/CommentBubble';
import { ConversationList } from '~/blocks/conversation/ConversationList';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofMediumText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';
import { useOrder } from '../shared/useOrder';
import { useOrderChat } from './useOrderChat';

/** The chat is closed when more than this number of whole days have passed since the order ended. */
const OPEN_DAYS = 5;

interface ChatProps {
  order: OrderRecord;
  isSeller: boolean;
}

/**
 * Sending needs three things at once: text that isn't blank, messages that have loaded, and no
 * loading or refreshing under way. A failed first loading therefore blocks sending until a retry
 * succeeds.
 */
function Chat({ order, isSeller }: ChatProps) {
  const { chat, message, errorDialog } = useOrderChat(order.id);
  const isLoading = chat.loading || chat.refreshing;
  // Only the first seller is taken. The list can be empty, hence the optional reads of the other
  // person's fields below.
  const other = isSeller ? order.buyer : order.sellers[0];
  // The difference is cut to whole days: 5.9 days give 5 and the chat is open, 6 days give 6 and
  // it is closed. An order without an end date is never closed. The value is worked out at each
  // render, so an open page doesn't change by itself when the limit passes.
  const isClosed = !!order.date_finalized && dayjs().diff(order.date_finalized, 'day') > OPEN_DAYS;
  const otherId = other?.id;
  // It depends on the id alone, so the list keeps the same function when the order is replaced by
  // a newer copy with the same people.
  const renderItem = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentBubble item={item} userId={otherId} />,
    [otherId],
  );
  return (
    <AboveKeyboard>
      <View style={styles.other}>
        <UserPhoto small media={other?.media} size={60} />
        <ZofMediumText fontSize={17} style={styles.name}>
          {other?.username}
        </ZofMediumText>
      </View>
      <Ready of={chat}>
        {(all) => (
          <ConversationList
            data={all}
            renderItem={renderItem}
            refreshing={chat.refreshing}
            onRefresh={chat.refresh}
            ListEmptyComponent={View}
          />
        )}
      </Ready>
      {isClosed ? (
        <ZofMediumText fontSize={16} style={styles.closed}>
          Chat Finalizado
        </ZofMediumText>
      ) : (
        <View style={styles.box}>
          <MessageInput
            height={112}
            maxLength={255}
            accessibilityLabel="Tu mensaje"
            placeholder="No incluyas datos de contacto ni links o tu respuesta será bloqueada"
            value={message.text}
            onChangeText={message.setText}
            sendDisabled={!message.text.trim() || !chat.answer || isLoading}
            sending={message.isSending}
            onSend={message.submit}
          />
        </View>
      )}
      {errorDialog}
    </AboveKeyboard>
  );
}

/** The chat between the buyer and the seller of an order. */
export default function OrderChat() {
  // The order's id is also the key of Chat, so another order starts with its own state and not
  // with the text written for the previous one.
  const { orderId, isSeller } = useParams<'OrderChat'>();
  useHeader({ title: `CHAT - pedido ${orderId}` });
  return (
    <ScreenSafeArea>
      <Ready of={useOrder(orderId)}>
        {(order) => <Chat key={order.id} order={order} isSeller={isSeller} />}
      </Ready>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  other: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  name: { flex: 1 },
  box: { paddingVertical: 10, paddingHorizontal: 16 },
  closed: { padding: 16, textAlign: 'center' },
});
