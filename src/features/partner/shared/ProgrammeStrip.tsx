import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { PartnerFaqBanner } from './PartnerFaqBanner';

/** The top of the programme's pages: the logo, the title, and a link to the questions about the programme. */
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
