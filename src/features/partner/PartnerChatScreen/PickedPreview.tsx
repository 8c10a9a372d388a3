/*
 * Shows the file picked for a message next to a button that calls onRemove. A type such as
 * 'image/png' gives a picture loaded from the file's uri with its name as the label, while one
 * such as 'application/pdf' gives the name in at most two lines.
 */
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '~/platform/file.types';
import { IconButton } from '~/ui/buttons/IconButton';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** The file that will be sent with the message. */
export const PickedPreview = ({ file, onRemove }: { file: PickedFile; onRemove: () => void }) => (
  <View style={styles.box}>
    {file.type.startsWith('image/') ? (
      <RemotePicture source={file.uri} accessibilityLabel={file.name} style={styles.photo} />
    ) : (
      <ZofBoldText fontSize={14} numberOfLines={2} style={styles.name}>
        {file.name}
      </ZofBoldText>
    )}
    <IconButton medium icon="trash" accessibilityLabel="Quitar adjunto" onPress={onRemove} />
  </View>
);

/**
 * `name` fills the free width, which keeps the button at the end of the row.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: ThemeColors.mediumGray,
  },
  photo: { width: 90, height: 90, borderRadius: 8 },
  name: { flex: 1 },
});
