/*
 * Shows a `Notice` as a card on a modal layer. The layer keeps no state: it is visible as long as
 * `notice` is set, so the owner opens it by setting one and must clear it in `onClose`. Both a
 * press and the system's own request to close end there.
 */
import { StyleSheet, View } from 'react-native';
import { Modal } from '~/platform/modal';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export interface Notice {
  /**
   * Adds the pink heart above the title; the other styles are the same with or without it.
   */
  isGood?: boolean;
  title: string;
  text: string;
}

interface NoticeLayerProps {
  /**
   * Undefined while the layer is hidden. The card is evaluated even then, hence the optional
   * chaining on its fields.
   */
  notice?: Notice;
  onClose: () => void;
}

/** A short message in the middle of the screen. Pressing anywhere closes it. */
export const NoticeLayer = ({ notice, onClose }: NoticeLayerProps) => (
  <Modal visible={!!notice} onRequestClose={onClose}>
    <Press activeOpacity={1} onPress={onClose} style={styles.layer}>
      <View style={styles.card}>
        {notice?.isGood && <Picture name="heart/heart-pink" size={40} />}
        <ZofMediumText fontSize={24} style={styles.title}>
          {notice?.title}
        </ZofMediumText>
        <ZofText fontSize={16} style={styles.text}>
          {notice?.text}
        </ZofText>
      </View>
    </Press>
  </Modal>
);

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  card: {
    width: '100%',
    maxWidth: 320,
    alignItems: 'center',
    rowGap: 14,
    padding: 30,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  title: { color: ThemeColors.zofRed },
  text: { textAlign: 'center' },
});
