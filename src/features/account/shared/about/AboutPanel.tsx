/*
 * Builds the frame and the chips that profile sections are made of. A section passes its title, an
 * optional edit handler and its content to `AboutPanel`, which puts the content below a heading
 * row. Sections whose content is a list of words put `Names` inside it, and that swaps the chips
 * for a grey text when the list is empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/ui/buttons/IconButton';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface AboutPanelProps {
  /**
   * May end in a colon, as in "Mis talles:". The heading shows it, but the edit button's spoken
   * label drops the first colon and becomes "Editar Mis talles".
   */
  title: string;
  /** Only on the user's own profile: opens the page where she can change it. */
  onEdit?: () => unknown;
  children: ReactNode;
}

/** A section of a profile. */
export const AboutPanel = ({ title, onEdit, children }: AboutPanelProps) => (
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

/** A list of names, or the text `none` if there are no names. */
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

/**
 * `title` takes all the free width of the heading row, which pushes the edit button to the right
 * edge.
 */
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
