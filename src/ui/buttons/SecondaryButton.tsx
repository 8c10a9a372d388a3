import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ThemeColors } from '../theme';
import { PrimaryButton } from './PrimaryButton';

export interface SecondaryButtonProps {
  text: string;
  onPress?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const SecondaryButton = ({ style, ...rest }: SecondaryButtonProps) => (
  <PrimaryButton
    {...rest}
    buttonStyle={[styles.dark, style]}
    disabledStyle={[styles.grey, style]}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  dark: { backgroundColor: ThemeColors.darkGrey },
  grey: { backgroundColor: ThemeColors.fontColorGray },
  text: { fontSize: 15, color: ThemeColors.white },
});
