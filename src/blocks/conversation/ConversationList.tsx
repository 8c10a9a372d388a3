import { useEffect, useRef } from 'react';
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { List, type ListProps, type ListRef } from '~/ui/list/List';

/** Nearer to the end than this nobody is reading what was said before. */
const NEAR = 60;

/**
 * The messages, the newest last. It opens at its end and stays there, whatever comes and when the keyboard opens. Who
 * has scrolled up keeps her place until there is a new message. It stands in `AboveKeyboard`, with the box below it.
 */
export function ConversationList<Message extends { id?: number }>({ data, ...rest }: ListProps<Message>) {
  const list = useRef<ListRef<Message>>(null);
  const isAtEnd = useRef(true);
  const height = useRef({ messages: 0, visible: 0 });
  /** The list's own way to its end stops short while the last rows aren't measured. */
  const follow = (now: Partial<typeof height.current>) => {
    Object.assign(height.current, now);
    const { messages, visible } = height.current;
    if (isAtEnd.current)
      list.current?.scrollToOffset({ offset: Math.max(0, messages - visible), animated: false });
  };
  const newest = data?.at(-1)?.id;
  useEffect(() => {
    isAtEnd.current = true;
  }, [newest]);
  const stopped = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    isAtEnd.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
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
      onScrollBeginDrag={() => {
        isAtEnd.current = false;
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
