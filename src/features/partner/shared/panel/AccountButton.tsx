import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ThemeColors } from '~/ui/theme';

/** From what was sold to where the money is. */
export const AccountButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PrimaryButton
    text="IR A MI CUENTA"
    onPress={() => navigate('MyAccount')}
    style={[styles.button, style]}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  button: { backgroundColor: ThemeColors.zofResellers },
  text: { fontSize: 13, color: ThemeColors.black },
});
