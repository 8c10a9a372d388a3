/*
 * Shows a picture, the highest discount from `terms` and a button to the home page in place of a
 * cart without products. It has no state and takes no props, so whoever renders it decides when
 * the cart counts as empty.
 */
import { StyleSheet, View } from 'react-native';
import { terms } from '~/base/terms';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { EmptyState } from '~/ui/layout/EmptyState';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export const EmptyCartNotice = () => (
  <View style={styles.page}>
    <EmptyState containerStyle={styles.picture} />
    <ZofText fontSize={18} style={styles.text}>
      Comprá con hasta un {terms.highestDiscount}% off!
    </ZofText>
    <PrimaryButton text="EMPEZA ACÁ" onPress={() => navigate('Home')} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 20, padding: 20 },
  picture: { alignSelf: 'stretch' },
  text: { textAlign: 'center', color: ThemeColors.zofRed },
  button: { alignSelf: 'stretch' },
});
