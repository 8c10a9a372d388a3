/*
 * Shows one comment about a product: the photo of its author, the text in a bubble, and below that
 * the date and perhaps a button to reply. It keeps no state and doesn't decide who may reply,
 * because the button simply follows from whether `onAnswer` was given.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { commentText } from '~/base/moderated';
import type { CommentRecord } from '~/base/records/comment';
import { isReply } from '~/state/product/comments';
import { Press } from '~/ui/press';
import { SpeechBubble } from '~/ui/SpeechBubble';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { UserPhoto } from '~/ui/UserPhoto';

interface ProductCommentBubbleProps {
  item: CommentRecord;
  /** Given only if the user can reply to this comment. */
  onAnswer?: () => void;
}

export const ProductCommentBubble = ({ item, onAnswer }: ProductCommentBubbleProps) => (
  <View style={[styles.row, isReply(item) && styles.reply]}>
    <UserPhoto small media={item.author.media} size={40} label={item.author.username} />
    <View style={styles.said}>
      <SpeechBubble style={styles.bubble}>{commentText(item)}</SpeechBubble>
      <View style={styles.under}>
        <ZofText fontSize={12} style={styles.date}>
          {formatDateInWords(item.date_created)}
        </ZofText>
        {onAnswer && (
          <Press onPress={onAnswer} hitSlop={15}>
            <ZofBoldText fontSize={12} style={styles.answer}>
              Responder
            </ZofBoldText>
          </Press>
        )}
      </View>
    </View>
  </View>
);

/**
 * A reply is indented by 44, just more than the photo's size of 40, so its photo starts to the
 * right of the one above. `flex-start` lets a bubble be as narrow as its text, up to 90% of the
 * column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8, marginTop: 16 },
  reply: { marginLeft: 44 },
  said: { flex: 1, alignItems: 'flex-start' },
  bubble: { maxWidth: '90%' },
  under: { flexDirection: 'row', columnGap: 14, marginTop: 5 },
  date: { color: ThemeColors.warmGray },
  answer: { color: ThemeColors.zofRed },
});
