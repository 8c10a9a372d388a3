/*
 * Draws one comment of a ticket as a bubble, with its HTML as text and its files in a row below
 * that wraps.
 */
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { TicketCommentRecord } from '~/base/records/support';
import { MessageBubble } from '~/blocks/conversation/MessageBubble';
import { Attachment } from './Attachment';
import { HtmlText } from './HtmlText';

interface TicketCommentBubbleProps {
  item: TicketCommentRecord;
  /** The user's id at the help desk. Her own comments are on the right. */
  authorId: number;
}

/**
 * The ids are compared strictly, so both must be numbers for the user's own comment to be on the
 * right. If getOffsetDate gives no date, the caption is "ahora" in place of a time.
 */
export const TicketCommentBubble = ({ item, authorId }: TicketCommentBubbleProps) => (
  <MessageBubble
    side={item.author_id === authorId ? 'right' : 'left'}
    caption={getOffsetDate(item.created_at)?.format('D MMM YYYY - HH:mm') ?? 'ahora'}
  >
    <HtmlText html={item.html_body} />
    {item.attachments.length > 0 && (
      <View style={styles.files}>
        {item.attachments.map((file) => (
          <Attachment key={file.id} file={file} />
        ))}
      </View>
    )}
  </MessageBubble>
);

const styles = StyleSheet.create({
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
});
