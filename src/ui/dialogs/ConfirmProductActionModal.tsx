/*
 * Fills an `ActionModal` with what the user is about to do to a product: the action, the product's
 * name, its price and an optional note. The caller owns `data`, and its `show` decides whether the
 * dialog is visible. Closing hands back a new `data` value, so a state setter can serve as the
 * handler.
 */
import { StyleSheet, View } from 'react-native';
import { ZofLightText, ZofText } from '../text';
import { ActionModal } from './ActionModal';
import { DialogTitle } from './texts';

interface Hidden {
  show: false;
}

interface ConfirmProductActionModalProps {
  /**
   * A price of null, undefined or '' leaves out its line, but 0 counts as a price and shows "$0".
   */
  data: { show: boolean; productName?: string; price?: string | number | null };
  /** What the user is doing, for example "republicando". */
  action: string;
  subtext?: string;
  primaryActionText?: string;
  /**
   * Gets no new `data`, unlike the two handlers below, so a caller that wants the dialog hidden
   * after confirming has to change `data` itself.
   */
  onPrimaryAction?: () => unknown;
  /** `onSecundaryAction` and `onClose` get the new value for `data`, which hides the dialog. */
  onSecundaryAction?: (data: Hidden) => unknown;
  onClose?: (data: Hidden) => void;
}

export const ConfirmProductActionModal = (props: ConfirmProductActionModalProps) => {
  const { productName, price } = props.data;
  return (
    <ActionModal
      visible={props.data.show}
      onClose={() => props.onClose?.({ show: false })}
      primaryActionText={props.primaryActionText || 'OK, CONFIRMAR'}
      onPrimaryAction={props.onPrimaryAction}
      closeText="Cancelar"
      onSecundaryAction={() => props.onSecundaryAction?.({ show: false })}
    >
      <View style={styles.texts}>
        <DialogTitle>{`Estás ${props.action}:`}</DialogTitle>
        <ZofText fontSize={15} style={styles.line}>
          {productName}
        </ZofText>
        {price != null && price !== '' && <ZofText fontSize={15} style={styles.line}>{`$${price}`}</ZofText>}
        {props.subtext ? (
          <ZofLightText fontSize={15} style={[styles.line, styles.subtext]}>
            {props.subtext}
          </ZofLightText>
        ) : null}
      </View>
    </ActionModal>
  );
};

const styles = StyleSheet.create({
  texts: { rowGap: 6, paddingBottom: 10 },
  line: { textAlign: 'center' },
  subtext: { marginTop: 10 },
});
