/*
 * Asks the user to update the app, with a main button that opens the store page. The same dialog
 * serves for a required and an optional update: the caller chooses by passing `onLater` or leaving
 * it out.
 */
import { StyleSheet } from 'react-native';
import { openStorePage } from '~/state/app/storePage';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface UpdateDialogProps {
  visible: boolean;
  text: string;
  /** Without this function the user can't put off the update. */
  onLater?: () => void;
}

/**
 * Label and handler of the second button both depend on `onLater`, so they are either both set or
 * both undefined.
 */
export const UpdateDialog = ({ visible, text, onLater }: UpdateDialogProps) => (
  <ActionModal
    visible={visible}
    noClose
    primaryActionText="ACTUALIZAR"
    onPrimaryAction={openStorePage}
    closeText={onLater && 'Más tarde'}
    onSecundaryAction={onLater}
  >
    <ZofMediumText fontSize={22} accessibilityRole="header" style={styles.title}>
      Nueva versión
    </ZofMediumText>
    <ZofText fontSize={18} style={styles.text}>
      {text}
    </ZofText>
  </ActionModal>
);

const styles = StyleSheet.create({
  title: { marginBottom: 15, color: ThemeColors.zofRed, textAlign: 'center' },
  text: { textAlign: 'center' },
});
