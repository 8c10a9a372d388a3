import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../layout/Divider';
import { ZofMediumText } from '../text';
import { filterSectionStyles as look } from './filterSectionStyles';

interface FilterSectionProps {
  title?: string;
  /** The last section has a space below it instead of a line. */
  last?: boolean;
  /** Without margins at the sides, for options that scroll sideways. */
  wide?: boolean;
  children: ReactNode;
}

/** One section of a filter screen: a title, the options and a line. */
export const FilterSection = ({ title, last, wide, children }: FilterSectionProps) => (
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
