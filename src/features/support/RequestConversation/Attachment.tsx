/*
 * Shows one attached file as a small square that opens the file's address when pressed. A JPEG
 * shows its first thumbnail, loaded with an authorization header, and a file of another type shows
 * an icon with a word. The same check of the content type also picks the label for screen readers.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppConfig } from '~/base/config';
import type { TicketAttachment } from '~/base/records/support';
import { openUrl } from '~/platform/openUrl';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The help desk sends a preview only if the request has this credential. */
function Preview({ uri }: { uri: string }) {
  // Keeps the same object between renders until the address changes, so RemotePicture doesn't get
  // a new source each time.
  const source = useMemo(
    () => ({ uri, headers: { Authorization: AppConfig.helpDeskThumbnailCredential } }),
    [uri],
  );
  return <RemotePicture source={source} style={styles.preview} />;
}

/** A file that is attached to a comment. It opens outside the app. */
export function Attachment({ file }: { file: TicketAttachment }) {
  const isPhoto = file.content_type === 'image/jpeg';
  // Without a list of thumbnails, or with an empty one, this is undefined and a photo keeps just
  // its frame, which can still be pressed.
  const preview = file.thumbnails?.[0]?.mapped_content_url;
  return (
    <Press
      label={isPhoto ? 'Abrir foto adjunta' : 'Abrir archivo adjunto'}
      onPress={() => openUrl(file.content_url)}
      style={styles.frame}
    >
      {isPhoto && !!preview && <Preview uri={preview} />}
      {!isPhoto && (
        <>
          <Picture name="file-text" size={20} />
          <ZofText fontSize={10}>adjunto</ZofText>
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  preview: { width: '100%', height: '100%', borderRadius: 7 },
});
