import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { List, type ListProps, type ListRef } from '~/ui/list/List';

/** Nearer to the end than this nobody is reading what was said before. */
const NEAR = 60;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * The messages, the newest last. It opens at its end and stays there, whatever comes and when the keyboard opens. Who
 * has scrolled up keeps her place until there is a new message, also when earlier ones come. It stands in
 * `AboveKeyboard`, with the box below it.
 */
export function ConversationList<Message extends { id?: number }>({ data, ...rest }: ListProps<Message>) {
  const list = useRef<ListRef<Message>>(null);
  const size = useRef({ messages: 0, visible: 0, offset: 0 });
  /** So far from its end the list stays. Nothing while somebody reads what was said before. */
  const kept = useRef<number | undefined>(0);
  const fromEnd = () => size.current.messages - size.current.visible - size.current.offset;
  /** The list's own way to its end stops short while the last rows aren't measured. */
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
    // Earlier messages may have come meanwhile: the list still has to make room for them.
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
      // Every event: where she is has to be known when earlier messages come.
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
  // The last row has its gap too.
  messages: { rowGap: 14, padding: 16, paddingBottom: 2 },
});
