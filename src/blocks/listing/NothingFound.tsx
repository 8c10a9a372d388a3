import { StyleSheet, View } from 'react-native';
import { decoded } from '~/base/address';
import { ZofMediumText, ZofText } from '~/ui/text';

/** Shown instead of a list that is empty because of its search text or its filters. */
export const NothingFound = ({ query }: { query?: string | null }) => (
  <View accessibilityLiveRegion="polite" style={styles.area}>
    <ZofMediumText fontSize={18} style={styles.text}>
      {query ? `No encontramos nada para "${decoded(query)}"` : 'No encontramos nada con estos filtros'}
    </ZofMediumText>
    <ZofText fontSize={16} style={styles.text}>
      {query ? 'Probá con otras palabras o con menos filtros.' : 'Probá con menos filtros.'}
    </ZofText>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 30 },
  // Makes a long word break instead of running out of the page.
  text: { maxWidth: '100%', textAlign: 'center' },
});
