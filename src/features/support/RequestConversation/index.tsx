import { useCallback, useState } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { Id } from '~/base/address';
import type { TicketCommentRecord, TicketRecord } from '~/base/records/support';
import { AttachmentPicker } from '~/blocks/attachments/AttachmentPicker';
import { ConversationList } from '~/blocks/conversation/ConversationList';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useIsHere } from '~/blocks/useWhileHere';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { isFailure, type Outcome } from '~/state/core/ask';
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

interface Solving {
  ticket: TicketRecord | undefined;
  onSolved: (ticket: TicketRecord) => void;
  onFailure: (last: Outcome) => void;
}

function useSolving({ ticket, onSolved, onFailure }: Solving) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [isClosing, setClosing] = useState(false);
  const solve = async () => {
    setClosing(true);
    const last = await dispatch(closeTicket(ticket!.id));
    setClosing(false);
    if (isFailure(last)) onFailure(last);
    if (!closeTicket.done.match(last)) return;
    onSolved(last.payload.data.request);
    if (isHere()) navigate('MyRequests', { shouldRefresh: true });
  };
  return { isClosing, solve };
}

function Conversation({ id }: { id: Id }) {
  const { asked, setTicket, add } = useTicket(id);
  const { ticket, comments } = asked.answer ?? {};
  const error = useErrorDialog();
  const onFailure = (last: Outcome) => error.tell(last);
  const { isClosing, solve } = useSolving({ ticket, onSolved: setTicket, onFailure });
  const { message, files, setFiles } = useReply({ id, ticket, onSent: add, onFailure });
  const authorId = ticket?.requester_id;
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<TicketCommentRecord>) => (
      <TicketCommentBubble item={item} authorId={authorId!} />
    ),
    [authorId],
  );
  if (!ticket) return <NotYet {...asked} />;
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
              files={files}
              setFileSelected={setFiles}
              disabled={message.isSending}
              buttonStyle={styles.attach}
            />
          }
        />
      </View>
      {error.dialog}
    </AboveKeyboard>
  );
}

/** A ticket: the conversation between the user and the help desk. */
export default function RequestConversation() {
  const { ticketId } = useParams<'RequestConversation'>();
  const id = Array.isArray(ticketId) ? ticketId[0] : ticketId;
  useHeader({ title: `Consulta: ${id}` });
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
