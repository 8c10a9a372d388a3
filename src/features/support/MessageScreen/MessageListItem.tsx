/*
 * Draws one row of the inbox: the photo and title of the product, who wrote last and when, and up
 * to two lines of the text. The values of the latest reply are preferred, and those of the
 * question itself fill in when there is no reply yet. A press opens the thread and passes on the
 * photo and the side of the viewer.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import { commentText } from '~/base/moderated';
import type { MessageThreadRecord } from '~/base/records/comment';
import { ProductImage } from '~/blocks/products/ProductImage';
import { openNew } from '~/navigation/navigation';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface MessageListItemProps {
  item: MessageThreadRecord;
  userType: 'seller' | 'buyer';
}

/** A question about a product, with the latest reply. */
export function MessageListItem({ item, userType }: MessageListItemProps) {
  const { id, author, product, comment, censored, date_created } = item;
  // Stays undefined when the product has no main image, and goes to the thread page in that state
  // too.
  const productImage = product.main_image?.product_small;
  // `??` falls back only on null or undefined. A question by "ana" without replies shows "ana";
  // once "eva" has replied, it shows "eva".
  const writer = item.last_comment_author?.username ?? author.username;
  const date = formatDateInWords(item.last_comment_datetime ?? date_created);
  // The side goes along because the thread page takes it from its parameters to choose what the
  // viewer can do.
  const open = () => openNew('MessageThreadScreen', { parentId: id, productImage, userType });
  return (
    <Press onPress={open} style={styles.card}>
      <ProductImage source={productImage} style={styles.photo} />
      <View style={styles.words}>
        <ZofMediumText fontSize={20} numberOfLines={1}>
          {product.title}
        </ZofMediumText>
        <View style={styles.latest}>
          <ZofLightText fontSize={11} numberOfLines={1} style={styles.writer}>
            {writer}
          </ZofLightText>
          {!!date && <ZofLightText fontSize={11} style={styles.date}>{` - ${date}`}</ZofLightText>}
        </View>
        <ZofText fontSize={15} numberOfLines={2}>
          {commentText({ censored, comment: item.last_comment_text ?? comment })}
        </ZofText>
      </View>
      <Picture name="chevron-right" size={10} tint={ThemeColors.warmGray} />
    </Press>
  );
}

/**
 * The sizes depend on each other: a photo of 97 plus a padding of 10 above and below gives the
 * card its height of 117, and a radius of 48.5, half of 97, makes the photo a circle.
 */
const styles = StyleSheet.create({
  card: {
    height: 117,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  photo: { width: 97, height: 97, borderRadius: 48.5 },
  words: { flex: 1, rowGap: 4 },
  latest: { flexDirection: 'row' },
  // A long name is cut off, and not the date after it.
  writer: { flexShrink: 1 },
  date: { flexShrink: 0 },
});
