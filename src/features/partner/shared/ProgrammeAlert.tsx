import { StyleSheet } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProgrammeAlertProps {
  visible: boolean;
  title?: string;
  message?: string;
  /** Called when the user presses the close icon or the back key. */
  onClose: () => void;
  /** Adds the button "OK", for alerts that do more than close. */
  onOk?: () => void;
}

/** A dialog that tells why something couldn't be done. */
export const ProgrammeAlert = ({ title, message, onOk, ...rest }: ProgrammeAlertProps) => (
  <DialogModal
    {...rest}
    partner
    hidePrimaryAction
    hideSecondaryAction={!onOk}
    secondaryActionText="OK"
    onSecondaryAction={onOk}
  >
    <ZofBoldText accessibilityRole="header" fontSize={20} style={styles.title}>
      {title}
    </ZofBoldText>
    <ZofText fontSize={16} style={styles.message}>
      {message}
    </ZofText>
  </DialogModal>
);

const styles = StyleSheet.create({
  title: { textAlign: 'center', color: ThemeColors.zofResellersReceiver },
  message: { marginTop: 16, marginBottom: 6, lineHeight: 22, textAlign: 'center' },
});
