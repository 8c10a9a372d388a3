import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';

/** For a user who doesn't want to become a reseller any more. */
export const LeaveLink = () => (
  <UnderlinedLinkButton
    text="Quiero darme de baja"
    onPress={() => navigate('ResellerResignScreen', { type: 'dropout' })}
    style={styles.link}
    textStyle={styles.text}
  />
);

const styles = StyleSheet.create({ link: { alignSelf: 'center' }, text: { fontSize: 12 } });
