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
  const follow = () => {
    if (isAtEnd.current) list.current?.scrollToEnd({ animated: false });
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
      onContentSizeChange={follow}
      onLayout={follow}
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
  messages: { rowGap: 14, padding: 16 },
});
