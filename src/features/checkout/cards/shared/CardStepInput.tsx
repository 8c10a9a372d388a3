import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import type { TextFieldProps } from '~/ui/inputs/TextField';
import { useHasPaused } from '~/ui/inputs/useCheckedForm';
import { ThemeColors } from '~/ui/theme';

interface CardStepInputProps {
  label: string;
  keyboard: TextFieldProps['keyboardType'];
  /** Tells the phone which data it can fill in. */
  autoComplete?: TextFieldProps['autoComplete'];
  value: string;
  handleTextChange: (text: string) => void;
  onBack: () => unknown;
  enableBack?: boolean;
  onNext: () => unknown;
  /** What is wrong with the value. The user can't go on until there is no error. */
  error: string | undefined;
}

/** One field for the data of a card, with the buttons to go back and on. */
export function CardStepInput({ enableBack = true, error, ...props }: CardStepInputProps) {
  const { value } = props;
  const isTold = useHasPaused(value) && !!value;
  return (
    <View style={styles.block}>
      <LabeledTextInput
        // Each field needs another keyboard, which only appears if a new input is mounted.
        key={props.label}
        label={props.label}
        keyboardType={props.keyboard}
        autoComplete={props.autoComplete}
        autoCorrect={false}
        value={value}
        error={isTold ? error : undefined}
        onChangeText={props.handleTextChange}
        returnKeyType="next"
        onSubmitEditing={() => !error && props.onNext()}
      />
      <View style={styles.buttons}>
        <PrimaryButton text="Volver" disabled={!enableBack} onPress={props.onBack} style={styles.back} />
        <PrimaryButton text="Continuar" disabled={!!error} onPress={props.onNext} style={styles.next} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch' },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 12 },
  back: { flex: 1, backgroundColor: ThemeColors.darkGrey },
  next: { flex: 1 },
});
