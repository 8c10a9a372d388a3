/*
 * Shows a ticket with its header, its comments and a box for replies. useTicket supplies the
 * ticket and the comments. Solving passes the changed ticket back through setTicket, and useReply
 * gets add and refresh for a sent reply. Until there is a ticket, only NotYet is drawn, with the
 * state of the request.
 */
import { useCallback } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { Id } from '~/base/address';
import type { TicketCommentRecord, TicketRecord } from '~/base/records/support';
import { AttachmentPicker } from '~/blocks/attachments/AttachmentPicker';
import { ConversationList } from '~/blocks/conversation/ConversationList';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch } from '~/state/hooks';
import { closeTicket } from '~/state/tickets/creators';
import { isOver } from '~/state/tickets/facts';
import { useHeader } from '~/ui/header/useHeader';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ReceivedNotice } from './ReceivedNotice';
import { TicketCommentBubble } from './TicketCommentBubble';
import { TicketInfoHeader } from './TicketInfoHeader';
import { useReply } from './useReply';
import { useTicket } from './useTicket';

/**
 * The ticket may be undefined, because the hook also runs while it loads. Call solve only once
 * there is a ticket, since close reads its id.
 */
function useSolving(ticket: TicketRecord | undefined, onSolved: (ticket: TicketRecord) => void) {
  const dispatch = useAppDispatch();
  const { isSending, send } = useSending();
  // Hands over the ticket from the answer before the page changes, so this screen already shows it
  // as solved if the user comes back.
  const close = async () => {
    const last = await dispatch(closeTicket(ticket!.id));
    if (closeTicket.done.match(last)) onSolved(last.payload.data.request);
    return last;
  };
  // The request starts here, and send gets the running promise. Navigation waits for onDone.
  const solve = () =>
    send('marcar tu consulta como resuelta', close(), {
      onDone: () => navigate('MyRequests', { shouldRefresh: true }),
    });
  return { isClosing: isSending, solve };
}

function Conversation({ id }: { id: Id }) {
  const { asked, setTicket, add, refresh } = useTicket(id);
  const { ticket, comments } = asked.answer ?? {};
  const { isClosing, solve } = useSolving(ticket, setTicket);
  const message = useReply({ id, ticket, onSent: add, refresh });
  const authorId = ticket?.requester_id;
  // The id of the author is set whenever this runs, because the list is drawn only when there is a
  // ticket.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<TicketCommentRecord>) => (
      <TicketCommentBubble item={item} authorId={authorId!} />
    ),
    [authorId],
  );
  // Has to stay below the hooks, which must run in the same order in every render.
  if (!ticket) return <NotYet {...asked} />;
  // Sending depends on the trimmed text, so files alone can't be sent.
  return (
    <AboveKeyboard>
      <TicketInfoHeader ticket={ticket} isClosing={isClosing} onSolve={solve} />
      <ConversationList data={comments} renderItem={renderItem} ListEmptyComponent={View} />
      <View style={styles.box}>
        <MessageInput
          height={110}
          accessibilityLabel="Tu consulta"
          placeholder="Escribinos tu consulta"
          value={message.text}
          onChangeText={message.setText}
          sendDisabled={!message.text.trim() || isOver(ticket)}
          sending={message.isSending}
          onSend={message.submit}
          actions={
            <AttachmentPicker
              files={message.files}
              setFileSelected={message.setFiles}
              disabled={message.isSending}
              buttonStyle={styles.attach}
            />
          }
        />
      </View>
    </AboveKeyboard>
  );
}

/** A ticket: the conversation between the user and the help desk. */
export default function RequestConversation() {
  const { ticketId } = useParams<'RequestConversation'>();
  // An array both carries the id and asks for the notice: [12] shows ticket 12 with
  // ReceivedNotice, plain 12 shows only the conversation.
  const id = Array.isArray(ticketId) ? ticketId[0] : ticketId;
  useHeader({ title: `Consulta: ${id}` });
  // The key mounts a new Conversation when the id changes, so its local state doesn't pass from
  // one ticket to another.
  return (
    <ScreenSafeArea>
      <Conversation key={id} id={id} />
      {Array.isArray(ticketId) && <ReceivedNotice id={id} />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 10, paddingHorizontal: 16 },
  attach: { height: 30, minWidth: 66, borderRadius: 8 },
});
