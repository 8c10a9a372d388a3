import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { YellowButton } from '../YellowButton';

/** Leads from the sales to the account with the money. */
export const AccountButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <YellowButton
    text="IR A MI CUENTA"
    onPress={() => navigate('MyAccount')}
    style={style}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({ text: { fontSize: 13 } });
