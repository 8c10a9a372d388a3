import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { YellowButton } from '../YellowButton';

/** A row for one or two `StepButton`s. A single button is on the right. */
export const StepButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

export const StepButton = (props: PrimaryButtonProps) => <YellowButton style={styles.button} {...props} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: '16%' },
  button: { width: '42%' },
});
