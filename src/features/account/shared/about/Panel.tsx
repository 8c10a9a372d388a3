import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/ui/buttons/IconButton';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface PanelProps {
  title: string;
  /** On the own page: leads to where it is changed. */
  onEdit?: () => unknown;
  children: ReactNode;
}

/** One of the things that a seller tells about herself. */
export const Panel = ({ title, onEdit, children }: PanelProps) => (
  <View style={styles.panel}>
    <View style={styles.head}>
      <ZofMediumText fontSize={17} accessibilityRole="header" style={styles.title}>
        {title}
      </ZofMediumText>
      {onEdit && (
        <IconButton
          small
          icon="edit"
          accessibilityLabel={`Editar ${title.replace(':', '')}`}
          onPress={onEdit}
        />
      )}
    </View>
    {children}
  </View>
);

/** Names in a row that breaks, or what is said where there are none. */
export const Names = ({ names, none }: { names: readonly string[]; none: string }) =>
  names.length === 0 ? (
    <ZofText fontSize={14} style={styles.none}>
      {none}
    </ZofText>
  ) : (
    <View style={styles.names}>
      {names.map((name, i) => (
        <View key={i} style={styles.chip}>
          <ZofText fontSize={13}>{name}</ZofText>
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  panel: { rowGap: 10, paddingHorizontal: 16, paddingVertical: 12 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  none: { color: ThemeColors.warmGray },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: ThemeColors.mediumGray,
  },
});
