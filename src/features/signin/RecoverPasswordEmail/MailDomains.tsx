import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/**
 * The rows follow this order, with a line above each but the first. A domain is also the React key
 * of its row, so it must not appear twice.
 */
const domains = ['gmail.com', 'hotmail.com', 'yahoo.com', 'outlook.com'];

/** Common domains, with which the user can complete her e-mail address. */
export const MailDomains = ({ onChoose }: { onChoose: (domain: string) => void }) => (
  <View style={styles.box}>
    {domains.map((domain, i) => (
      <Press key={domain} onPress={() => onChoose(domain)} style={[styles.row, i > 0 && styles.line]}>
        <ZofText fontSize={15}>{`@${domain}`}</ZofText>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginTop: 6,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  row: { height: 44, justifyContent: 'center' },
  line: { borderTopWidth: 1, borderTopColor: ThemeColors.mediumGray },
});
