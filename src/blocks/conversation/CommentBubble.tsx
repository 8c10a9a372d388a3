/*
 * Shows one comment as a message bubble, with the author's name and the date as its caption.
 */
import { StyleSheet } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { commentText } from '~/base/moderated';
import type { CommentRecord } from '~/base/records/comment';
import { unbroken } from '~/base/texts';
import { ZofText } from '~/ui/text';
import { fitFontSize } from '~/ui/theme';
import { MessageBubble } from './MessageBubble';

interface CommentBubbleProps {
  item: CommentRecord;
  /** The user whose comments are on the right side. */
  userId: number | null | undefined;
}

/**
 * A guest has no id to match, so the comments all stand on the left. Empty parts are dropped
 * before joining, so a missing name leaves the date alone without a leading " - ".
 */
export const CommentBubble = ({ item, userId }: CommentBubbleProps) => (
  <MessageBubble
    side={item.author.id === userId ? 'right' : 'left'}
    caption={[item.author.username, unbroken(formatDateInWords(item.date_created))]
      .filter(Boolean)
      .join(' - ')}
  >
    <ZofText fontSize={15} style={styles.text}>
      {commentText(item)}
    </ZofText>
  </MessageBubble>
);

/**
 * The line height goes through `fitFontSize`, not a fixed 20.
 */
const styles = StyleSheet.create({ text: { lineHeight: fitFontSize(20) } });
