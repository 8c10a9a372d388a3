/*
 * Draws one comment: the author's photo, the text in a bubble, and below it the date with an
 * optional button to answer. It keeps no state and decides nothing about permission: whoever
 * renders it passes `onAnswer` or leaves it out.
 */
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '../../../base/dates';
import type { CommentRecord } from '../../../base/records/comment';
import { Press } from '../../../ui/press';
import { ZofBoldText, ZofText } from '../../../ui/text';
import { ThemeColors } from '../../../ui/theme';
import { UserPhoto } from '../../../ui/UserPhoto';

interface ProductCommentBubbleProps {
  item: CommentRecord;
  /** Only where the viewer may answer. */
  onAnswer?: () => void;
}

/**
 * The `type` tells a reply from a question, and the doubled backslashes stand for single ones in
 * the compared value. A censored comment shows the notice in place of its text. If `getOffsetDate`
 * gives no date, its place stays empty.
 */
export const ProductCommentBubble = ({ item, onAnswer }: ProductCommentBubbleProps) => (
  <View style={[styles.row, item.type === 'App\\Entity\\Comment' && styles.reply]}>
    <UserPhoto media={item.author.media} size={40} />
    <View style={styles.said}>
      <View style={styles.bubble}>
        <ZofText fontSize={14}>
          {item.censored
            ? '**El comentario fue moderado por no cumplir con las políticas del sitio. De detectarse mas de un caso tu cuenta sera dada de baja.**'
            : item.comment}
        </ZofText>
      </View>
      <View style={styles.under}>
        <ZofText fontSize={12} style={styles.date}>
          {getOffsetDate(item.date_created)?.format('D MMM YYYY')}
        </ZofText>
        {onAnswer && (
          <Press onPress={onAnswer} hitSlop={12}>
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
 * A reply is moved 44 to the right to set it below the comment it belongs to. The bubble's square
 * corner is at the bottom left, on the side of the photo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8, marginTop: 16 },
  reply: { marginLeft: 44 },
  said: { flex: 1, alignItems: 'flex-start' },
  bubble: {
    maxWidth: '90%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    backgroundColor: ThemeColors.backgroundGrey,
  },
  under: { flexDirection: 'row', columnGap: 14, marginTop: 5 },
  date: { color: ThemeColors.warmGray },
  answer: { color: ThemeColors.zofRed },
});
