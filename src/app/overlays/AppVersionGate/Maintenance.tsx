/*
 * Shows a full-screen apology in a modal. It keeps no state and offers no button, so only the
 * parent can take it away, by setting `visible` to false.
 */
import { StyleSheet, View } from 'react-native';
import { useDarkSigns } from '~/platform/darkSigns';
import { Modal } from '~/platform/modal';
import { Picture } from '~/ui/Picture';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** Covers the whole app while the server is under maintenance. */
export function Maintenance({ visible }: { visible: boolean }) {
  // Called on every render, also while hidden, because hooks can't be conditional. The flag ties
  // the dark signs to the time the modal is shown.
  useDarkSigns(visible);
  return (
    <Modal visible={visible}>
      <View style={styles.screen}>
        <View style={styles.row}>
          <Picture name="big-broke-heart" size={60} />
          <ZofText fontSize={26} accessibilityRole="header" style={styles.red}>
            Oops!
          </ZofText>
        </View>
        <ZofText fontSize={18} style={styles.text}>
          Estamos implementando cambios para mejorar tu experiencia de renovarte
        </ZofText>
        <ZofText fontSize={18} style={[styles.text, styles.red]}>
          {'Volvé a intentar en un rato.\nNos vemos!'}
        </ZofText>
      </View>
    </Modal>
  );
}

/**
 * `red` sets only the colour, so it can be used alone for the heading or after `text` for the last
 * paragraph.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    rowGap: 20,
    backgroundColor: ThemeColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  text: { textAlign: 'center' },
  red: { color: ThemeColors.zofRed },
});
