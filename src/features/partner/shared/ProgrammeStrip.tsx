import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { PartnerFaqBanner } from './PartnerFaqBanner';

/** The head of the programme's pages: its logo, where one is, the questions. */
export const ProgrammeStrip = ({ title }: { title: string }) => (
  <View style={styles.strip}>
    <Picture name="zaredu/logo" label="ZAR EDU" style={styles.logo} />
    <PartnerFaqBanner title={title} />
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', columnGap: 10, padding: 15 },
  logo: { width: 90, height: 30 },
});
