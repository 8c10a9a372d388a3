/*
 * Shows a question with its replies, a box to answer it and, for a seller, a button to mark it as
 * seen. `MessageThreadScreen` takes the id from the route and uses it as the key of `Thread`, so
 * another question starts with an empty box and its own loading state. `Thread` gets its data and
 * actions from `useThread` and draws them. Any change that the hook makes to the thread comes back
 * as a new `asked.answer`, from which the whole page is derived.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '~/base/address';
import type { CommentRecord } from '~/base/records/comment';
import { flatArr } from '~/base/threads';
import { CommentBubble } from '~/blocks/conversation/CommentBubble';
import { ConversationList } from '~/blocks/conversation/ConversationList';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { AboveKeyboard } from '~/ui/layout/AboveKeyboard';
import { Divider } from '~/ui/layout/Divider';
import { Loader } from '~/ui/layout/Loader';
import { NotYet } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { ThreadProduct } from './ThreadProduct';
import { useThread } from './useThread';

function Thread({ parentId }: { parentId: Id }) {
  // `userType` can be missing. The page then works as for a buyer as far as the button and the
  // "Mensaje Visto" note go, since both ask for "seller".
  const { productImage, userType } = useParams<'MessageThreadScreen'>();
  const { asked, message, markAsSeen, isBusy } = useThread(parentId);
  const thread = asked.answer;
  const viewer = useAppSelector(({ auth }) => auth.user);
  // The list starts from the question itself, wrapped in an array, and takes the replies from its
  // `child_comments`. It is memoized because each letter typed renders this component again, while
  // `thread` changes only with new data.
  const comments = useMemo(() => flatArr<CommentRecord>(thread && [thread], 'child_comments'), [thread]);
  const renderItem = useCallback(
    ({ item }: { item: CommentRecord }) => <CommentBubble item={item} userId={viewer} />,
    [viewer],
  );
  // Stands below the hooks on purpose: React needs the same hooks in each render, with or without
  // a thread. `asked` is spread so that `NotYet` has what it needs to show a failure and to try
  // again.
  if (!thread) return <NotYet {...asked} waiting={<Loader color={ThemeColors.black} />} />;
  const isSeller = userType === 'seller';
  // In any other status the thread can be read but not answered, and the placeholder of the box
  // says so.
  const isOpen = ['STATUS_LIVE', 'STATUS_RESERVED'].includes(thread.product.status);
  // Sending is disabled for a closed product whatever the text is. For an open one, "  " trims to
  // nothing and disables it too, except while a request runs, when `sending` takes over. Both
  // buttons share `isBusy`, so a reply and a mark cannot start side by side.
  return (
    <AboveKeyboard>
      <ThreadProduct thread={thread} image={productImage} isBuyer={userType === 'buyer'} />
      <Divider />
      <ConversationList
        data={comments}
        renderItem={renderItem}
        ListFooterComponent={
          isSeller && thread.seen_by_seller ? (
            <ZofLightText style={styles.seen}>Mensaje Visto</ZofLightText>
          ) : undefined
        }
      />
      <View style={styles.box}>
        <MessageInput
          height={112}
          accessibilityLabel="Tu respuesta"
          placeholder={
            isOpen
              ? 'No incluyas datos de contacto ni links o tu respuesta será bloqueada'
              : 'Este producto ya no se encuentra disponible, los mensajes están deshabilitados'
          }
          value={message.text}
          onChangeText={message.setText}
          sendDisabled={!isOpen || (!message.text.trim() && !isBusy)}
          sending={isBusy}
          onSend={message.submit}
          actions={
            isSeller && (
              <PrimaryButton
                text="Marcar como visto"
                disabled={thread.seen_by_seller}
                loading={isBusy}
                onPress={markAsSeen}
                style={styles.mark}
              />
            )
          }
        />
      </View>
    </AboveKeyboard>
  );
}

/** A question about a product, with the replies of the buyer and the seller. */
export default function MessageThreadScreen() {
  const { parentId } = useParams<'MessageThreadScreen'>();
  useHeader({ title: 'Mensajes' });
  return (
    <ScreenSafeArea>
      <Thread key={parentId} parentId={parentId} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  seen: { textAlign: 'right', color: ThemeColors.warmGray },
  box: { paddingVertical: 10, paddingHorizontal: 16 },
  mark: { height: 30, minWidth: 150, borderRadius: 8 },
});
