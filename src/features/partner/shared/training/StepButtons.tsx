import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { ThemeColors } from '~/ui/theme';

/** One or two `StepButton`s: the way on stands at the right, also alone. */
export const StepButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

export const StepButton = (props: PrimaryButtonProps) => (
  <PrimaryButton loaderColor={ThemeColors.black} style={styles.button} textStyle={styles.text} {...props} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: '16%' },
  button: { width: '42%', backgroundColor: ThemeColors.zofResellers },
  text: { color: ThemeColors.black },
});
