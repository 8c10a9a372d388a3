import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readNumber } from '~/base/money';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { TextField, type FieldRef } from '~/ui/inputs/TextField';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { ZofBoldText, ZofLightText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ValueChangeModalProps {
  title: string;
  productName: string;
  confirmText: string;
  /** The label of the field. */
  label: string;
  /** The present value, shown beside the field. Without it the field is as wide as the dialog. */
  current?: { label: string; value: string };
  /** Returns false for a text that the field doesn't accept. */
  accepts?: (text: string) => boolean;
  /** Returns an error message if the value can't be sent. */
  check?: (text: string) => string | undefined;
  note?: string;
  /** Sends the value. Resolves to an error message if the server has refused it. */
  onConfirm: (value: number) => Promise<string | undefined> | void;
  onClose: () => void;
}

/** How long that error message is shown, in milliseconds. */
const MESSAGE_TIME = 5000;

/** A dialog to enter a new number for a product, for example its price. */
export function ValueChangeModal({ current, accepts, check, note, ...props }: ValueChangeModalProps) {
  const [typed, type] = useState<string>();
  const text = typed ?? '';
  const [sending, setSending] = useState(false);
  const input = useRef<FieldRef>(null);
  const [refusal, setRefusal] = useState<{ text: string }>();
  useEffect(() => {
    if (!refusal) return;
    const end = setTimeout(() => setRefusal(undefined), MESSAGE_TIME);
    return () => clearTimeout(end);
  }, [refusal]);

  const send = async () => {
    const answer = props.onConfirm(readNumber(text));
    if (!answer) return;
    setSending(true);
    const refused = await answer;
    setSending(false);
    if (refused) setRefusal({ text: refused });
  };
  const wrong = check?.(text);
  const field = (
    <TextField
      inputRef={input}
      accessibilityLabel={props.label}
      keyboardType="numeric"
      value={text}
      onChangeText={(next) => (accepts?.(next) ?? true) && type(next)}
      style={[styles.input, current && styles.narrow]}
    />
  );
  return (
    <DialogModal
      visible
      onClose={props.onClose}
      onShow={() => input.current?.focus()}
      primaryActionText={props.confirmText}
      onPrimaryAction={send}
      disablePrimaryAction={!text.trim() || wrong !== undefined}
      loading={sending}
      secondaryActionText="Cancelar"
      onSecondaryAction={props.onClose}
    >
      <DialogTitle>{props.title}</DialogTitle>
      <ZofText fontSize={15} style={styles.line}>
        {props.productName}
      </ZofText>
      {current ? (
        <View style={styles.columns}>
          <View style={styles.column}>
            <ZofText fontSize={15}>{current.label}</ZofText>
            <View style={styles.value}>
              <ZofBoldText fontSize={17}>{current.value}</ZofBoldText>
            </View>
          </View>
          <View style={styles.column}>
            <ZofText fontSize={15}>{props.label}</ZofText>
            {field}
          </View>
        </View>
      ) : (
        field
      )}
      <Remark text={typed === undefined ? undefined : wrong} />
      <Remark text={refusal?.text} />
      {!!note && (
        <ZofLightText fontSize={15} style={styles.line}>
          {note}
        </ZofLightText>
      )}
    </DialogModal>
  );
}

const Remark = ({ text }: { text: string | undefined }) => (
  <ReadAloud says={text}>
    {!!text && (
      <ZofText fontSize={13} style={[styles.line, styles.remark]}>
        {text}
      </ZofText>
    )}
  </ReadAloud>
);

const styles = StyleSheet.create({
  line: { marginTop: 8, textAlign: 'center' },
  remark: { color: ThemeColors.zofRed },
  columns: { flexDirection: 'row', justifyContent: 'space-evenly', columnGap: 16, marginTop: 20 },
  column: { alignItems: 'center' },
  value: { height: 44, justifyContent: 'center' },
  input: {
    height: 44,
    marginVertical: 10,
    paddingVertical: 0,
    fontSize: 17,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
  },
  narrow: { width: 100, marginVertical: 0 },
});
