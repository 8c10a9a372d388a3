/*
 * Shows the chat of one agreement: the other member on top, then the messages, then the field to
 * write in. usePartnerChat supplies the messages, and Ready gets them together with the means to
 * retry a failed first load. The same messages tell Composer whether sending is allowed yet. A
 * failure to load earlier ones goes to the error dialog instead, so the list already on the page
 * can stay.
 */
import { useCallback } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import type { PartnerMessageRecord, PartnerRelationRecord, PartnerSide } from '~/base/records/partner';
import { ConversationList } from '~/blocks/conversation/ConversationList';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ThemeColors } from '~/ui/theme';
import { Composer } from './Composer';
import { PartnerChatHeader } from './PartnerChatHeader';
import { PartnerChatMessage } from './PartnerChatMessage';
import { usePartnerChat } from './usePartnerChat';

interface ChatProps {
  relation: PartnerRelationRecord;
  /** The reader's side of the agreement. */
  side: PartnerSide;
}

function Chat({ relation, side }: ChatProps) {
  const error = useErrorDialog();
  const { messages, ...chat } = usePartnerChat(relation.id, error.tell);
  // The id of the reader's own record in this agreement, which each row compares with the author
  // of its message.
  const authorId = relation[side].id;
  // Stays the same function while authorId does, so a render of the page alone doesn't give the
  // list a new renderItem.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<PartnerMessageRecord>) => (
      <PartnerChatMessage item={item} authorId={authorId} />
    ),
    [authorId],
  );
  return (
    <AboveKeyboard>
      <PartnerChatHeader user={relation[side === 'reseller' ? 'supplier' : 'reseller'].user} />
      <Ready of={{ ...chat, answer: messages }}>
        {(all) => (
          <ConversationList
            data={all}
            renderItem={renderItem}
            ListEmptyComponent={View}
            ListHeaderComponent={
              chat.hasEarlier ? (
                <PrimaryButton
                  text="Cargar mensajes anteriores"
                  loading={chat.isLoadingEarlier}
                  onPress={chat.loadEarlier}
                  style={styles.earlier}
                />
              ) : null
            }
          />
        )}
      </Ready>
      <Composer relation={relation} isReady={!!messages} />
      {error.dialog}
    </AboveKeyboard>
  );
}

/** The chat between the supplier and the reseller of an agreement. */
export default function PartnerChatScreen() {
  const { relation, type } = useParams<'PartnerChatScreen'>();
  useHeader({ title: 'ZAR EDU' });
  // The key ties the state of Chat to the agreement: going from agreement 4 to agreement 5 mounts
  // a new Chat, with nothing left in it from the first.
  return (
    <ScreenSafeArea>
      <Chat key={relation.id} relation={relation} side={type} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  earlier: { alignSelf: 'center', width: '90%', backgroundColor: ThemeColors.zofResellersReceiver },
});
