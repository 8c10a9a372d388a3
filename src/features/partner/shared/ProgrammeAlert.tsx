import { StyleSheet } from 'react-native';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ProgrammeAlertProps {
  visible: boolean;
  title?: string;
  message?: string;
  /** By its icon, or the back key. */
  onClose: () => void;
  /** With a button that does more than closing. */
  onOk?: () => void;
}

/** Tells why something could not be done. */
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
