import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../layout/Divider';
import { ZofMediumText } from '../text';
import { filterSectionStyles as look } from './filterSectionStyles';

interface SectionProps {
  title?: string;
  /** No line under it, but some room. */
  last?: boolean;
  /** What scrolls sideways goes from edge to edge. */
  wide?: boolean;
  children: ReactNode;
}

/** One question of a filter screen: its title, what can be chosen, a line. */
export const Section = ({ title, last, wide, children }: SectionProps) => (
  <View>
    <View style={[title !== undefined && look.filter, last && look.marginBottom]}>
      {title !== undefined && (
        <ZofMediumText accessibilityRole="header" style={[look.text, styles.inset]}>
          {title}
        </ZofMediumText>
      )}
      <View style={!wide && styles.inset}>{children}</View>
    </View>
    {!last && <Divider />}
  </View>
);

const styles = StyleSheet.create({ inset: { marginHorizontal: 15 } });
