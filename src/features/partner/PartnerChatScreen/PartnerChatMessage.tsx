/*
 * Draws one row of the partner chat as a bubble with its date. Who wrote it is worked out once,
 * and that decides the side, the width and the colour; the comment and the attachment are each
 * drawn only if the message has them. Pressing an attachment opens its original, while the bubble
 * itself shows a small picture.
 */
import { StyleSheet } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { PartnerMessageRecord } from '~/base/records/partner';
import { MessageBubble } from '~/blocks/conversation/MessageBubble';
import { openUrl } from '~/platform/openUrl';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

function Attachment({ file }: { file: NonNullable<PartnerMessageRecord['attachment']> }) {
  // Tells the two kinds of attachment apart: with a name, the picture comes from
  // chat_document_small and the name is written below it; without one, it comes from chat_small
  // and the label is generic.
  const { attachment_name: name } = file;
  return (
    <Press
      label={name ? `Abrir ${name}` : 'Abrir foto o video'}
      hitSlop={8}
      onPress={() => openUrl(file.original)}
      style={styles.file}
    >
      <RemotePicture source={name ? file.chat_document_small : file.chat_small} style={styles.preview} />
      {!!name && (
        <ZofText fontSize={10} style={styles.text}>
          {name}
        </ZofText>
      )}
    </Press>
  );
}

interface PartnerChatMessageProps {
  item: PartnerMessageRecord;
  /** The id of the reader's membership. Her own messages are on the right. */
  authorId: number;
}

export function PartnerChatMessage({ item, authorId }: PartnerChatMessageProps) {
  const { author, comment, attachment, date_created } = item;
  // The missing author is tested first, because then there is no id to compare. With authorId 7,
  // an author with id 7 gives 'own', one with id 9 gives 'other', and no author gives 'system'.
  const writer = !author ? 'system' : author.id === authorId ? 'own' : 'other';
  return (
    <MessageBubble
      side={writer === 'own' ? 'right' : 'left'}
      isWide={writer === 'system'}
      caption={getOffsetDate(date_created)?.format('D MMM YYYY - HH:mm')}
      style={styles[writer]}
    >
      {!!comment && (
        <ZofText fontSize={14} style={[styles.text, writer === 'system' && styles.centred]}>
          {comment}
        </ZofText>
      )}
      {attachment && <Attachment file={attachment} />}
    </MessageBubble>
  );
}

/**
 * The value of `writer` is used as a key here, so own, other and system must keep the same names
 * in both places.
 */
const styles = StyleSheet.create({
  own: { backgroundColor: ThemeColors.fontColorGray },
  other: { backgroundColor: ThemeColors.mediumGray },
  system: { backgroundColor: ThemeColors.yellow },
  text: { color: ThemeColors.black },
  centred: { textAlign: 'center' },
  file: { alignSelf: 'flex-start', maxWidth: '100%', rowGap: 4, marginVertical: 6 },
  preview: { width: 50, height: 50, borderRadius: 8 },
});
