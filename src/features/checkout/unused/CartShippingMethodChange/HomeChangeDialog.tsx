/*
 * Asks the buyer to confirm a new home address and shows its name, street and town. The caller
 * keeps the address: setting it opens the dialog, and clearing it closes the dialog. Neither
 * button changes anything here, so both handlers must clear `home` themselves.
 */
import { StyleSheet, View } from 'react-native';
import { getName } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ZofMediumText, ZofText } from '~/ui/text';
import { streetOf, townOf } from './homeTexts';

interface HomeChangeDialogProps {
  /** The new address for the purchase. While it is undefined, the dialog is closed. */
  home: AddressRecord | undefined;
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * `visible` follows from `home`, so the dialog can't be open without an address to show.
 */
export const HomeChangeDialog = ({ home, ...rest }: HomeChangeDialogProps) => (
  <ConfirmModal
    {...rest}
    visible={!!home}
    title="Cambiar tu dirección de envío a:"
    message={
      home && (
        <View style={styles.home}>
          <ZofMediumText fontSize={18}>{getName(home)}</ZofMediumText>
          {[streetOf(home), townOf(home)].map((line) => (
            <ZofText key={line} fontSize={15} style={styles.line}>
              {line}
            </ZofText>
          ))}
        </View>
      )
    }
    confirmText="OK, CONTINUAR"
  />
);

const styles = StyleSheet.create({
  home: { alignItems: 'center', rowGap: 4, marginVertical: 16 },
  line: { textAlign: 'center' },
});
