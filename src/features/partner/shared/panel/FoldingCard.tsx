/*
 * Draws a card with a title that opens and closes the content below it, and a chevron that turns
 * by 180 degrees while it is open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Chevron } from '~/ui/pickers/Chevron';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

/** A card that shows its content when the user presses its title. */
export function FoldingCard({ title, children }: { title: string; children: ReactNode }) {
  // Starts closed. The content is mounted only while the card is open, so state held inside
  // `children` is lost on closing and must live further up if it should last.
  const [isOpen, setOpen] = useState(false);
  return (
    <ContentCard style={styles.card}>
      <Press label={title} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <ZofMediumText fontSize={16} style={styles.title}>
          {title}
        </ZofMediumText>
        <Chevron turn={isOpen ? 180 : 0} />
      </Press>
      {isOpen && <View style={styles.content}>{children}</View>}
    </ContentCard>
  );
}

/**
 * The card has no vertical padding because the head brings its own height, and the content adds
 * its space below.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  head: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: ThemeColors.zofResellersReceiver },
  content: { rowGap: 12, paddingBottom: 20 },
});
