/*
 * Draws one labelled example for the kit page: a small gray title, then whatever children it is
 * given, with a bottom margin that keeps neighbouring examples apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** One example of a component, below its title. */
export const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <ZofText fontSize={12} style={styles.title}>
      {title}
    </ZofText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  sample: { marginBottom: 20 },
  title: { marginBottom: 6, color: ThemeColors.warmGray },
});
