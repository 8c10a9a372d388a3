import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { List, type ListProps, type ListRef } from '~/ui/list/List';

/** If the user stops scrolling nearer to the end than this, the list stays at its end from then on. */
const NEAR = 60;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * The messages of a conversation, the newest last. The list opens at its end and stays there when messages arrive
 * or the keyboard opens. If the user has scrolled up, she keeps her place until there is a new message, also when
 * earlier messages are loaded. Put the list into `AboveKeyboard`, with the text field below it.
 */
export function ConversationList<Message extends { id?: number }>({ data, ...rest }: ListProps<Message>) {
  const list = useRef<ListRef<Message>>(null);
  const size = useRef({ messages: 0, visible: 0, offset: 0 });
  /**
   * The distance from the end that the list keeps when its size changes. Undefined while
   * the user scrolls or reads earlier messages.
   */
  const kept = useRef<number | undefined>(0);
  const fromEnd = () => size.current.messages - size.current.visible - size.current.offset;
  /**
   * Scrolls to the kept distance from the end. `scrollToEnd` would stop too
   * early while the last rows aren't measured.
   */
  const follow = (now: Partial<typeof size.current>) => {
    Object.assign(size.current, now);
    const { messages, visible } = size.current;
    if (kept.current !== undefined)
      list.current?.scrollToOffset({
        offset: Math.max(0, messages - visible - kept.current),
        animated: false,
      });
  };
  const oldest = data?.[0]?.id;
  const newest = data?.at(-1)?.id;
  useLayoutEffect(() => {
    kept.current = fromEnd();
  }, [oldest]);
  useLayoutEffect(() => {
    kept.current = 0;
  }, [newest]);
  const stopped = ({ nativeEvent }: ScrollEvent) => {
    size.current.offset = nativeEvent.contentOffset.y;
    // If earlier messages arrived during the scroll, the kept distance still counts: the list
    // has to scroll on when they are measured.
    const isKept = kept.current !== undefined && Math.abs(fromEnd() - kept.current) < NEAR;
    if (!isKept) kept.current = fromEnd() < NEAR ? 0 : undefined;
  };
  return (
    <List
      ref={list}
      data={data}
      automaticallyAdjustKeyboardInsets={false}
      style={styles.list}
      contentContainerStyle={styles.messages}
      {...rest}
      onContentSizeChange={(_, messages) => follow({ messages })}
      onLayout={({ nativeEvent }) => follow({ visible: nativeEvent.layout.height })}
      // Reports every scroll event, because the exact position is needed when earlier messages arrive.
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) => {
        size.current.offset = nativeEvent.contentOffset.y;
      }}
      onScrollBeginDrag={() => {
        kept.current = undefined;
      }}
      onScrollEndDrag={stopped}
      onMomentumScrollEnd={stopped}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // There is a gap after the last row too, so the padding below it is smaller.
  messages: { rowGap: 14, padding: 16, paddingBottom: 2 },
});
