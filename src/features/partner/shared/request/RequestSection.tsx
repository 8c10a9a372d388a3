import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZofLightText } from '~/ui/text';

/** A question of the form, with the fields for its answer. */
export const RequestSection = ({ question, children }: { question: string; children: ReactNode }) => (
  <View style={styles.section}>
    <ZofLightText style={styles.question}>{question}</ZofLightText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  question: { fontSize: 16, fontWeight: '600' },
});
