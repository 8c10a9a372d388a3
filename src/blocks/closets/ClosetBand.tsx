import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { openCloset } from '~/navigation/openPage';
import { Press } from '~/ui/press';
import { fontSizeFor } from '~/ui/fontSizeFor';
import { ZofMediumText } from '~/ui/text';
import { UserPhoto } from '~/ui/UserPhoto';
import { ClosetTypeGradient } from './ClosetTypeGradient';

interface ClosetBandProps {
  user: Pick<ClosetRecord, 'id' | 'username' | 'type' | 'media'>;
  photoSize: number;
  /** Pressing the band doesn't open the closet. */
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
  /** Shown below the seller's name. */
  children: ReactNode;
}

/** Where the content to the right of the photo begins. */
export const besidePhoto = (photoSize: number) => photoSize + 25;

/** The header of a seller's card, in the colours of her closet. Her photo reaches beyond its lower edge. */
export const ClosetBand = ({ user, photoSize, disabled, style, children }: ClosetBandProps) => (
  <Press label={`Vestidor de ${user.username}`} disabled={disabled} onPress={() => openCloset(user.id)}>
    <ClosetTypeGradient
      closetType={user.type}
      style={[styles.band, { paddingLeft: besidePhoto(photoSize) }, style]}
    >
      <ZofMediumText fontSize={fontSizeFor(user.username, 15, 22)} numberOfLines={1} style={styles.username}>
        {user.username}
      </ZofMediumText>
      <View style={styles.row}>{children}</View>
    </ClosetTypeGradient>
    <View style={styles.photo}>
      <UserPhoto media={user.media} size={photoSize} />
    </View>
  </Press>
);

const styles = StyleSheet.create({
  band: { paddingRight: 10, justifyContent: 'center' },
  username: { textTransform: 'uppercase' },
  row: { height: 24, flexDirection: 'row', alignItems: 'center' },
  photo: { position: 'absolute', top: 10, left: 12 },
});
