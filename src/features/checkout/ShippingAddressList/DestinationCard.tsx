/*
 * Shows one saved destination as a radio choice with a delete button beside it. The two are
 * separate press areas, so deleting doesn't also choose the card. While busy is set, only the
 * delete button is disabled and faded; the destination can still be chosen.
 */
import { StyleSheet, View } from 'react-native';
import { addressLines, getName } from '~/base/purchase/destinations';
import type { AddressRecord } from '~/base/records/shipping';
import { elipsisString } from '~/base/texts';
import { IconButton } from '~/ui/buttons/IconButton';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { ContentCard } from '~/ui/layout/ContentCard';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface DestinationCardProps {
  destination: AddressRecord;
  chosen: boolean;
  /** Nothing can be deleted now. */
  busy: boolean;
  onChoose: () => void;
  onDelete: () => unknown;
}

export function DestinationCard({ destination, chosen, busy, onChoose, onDelete }: DestinationCardProps) {
  const { address, store, first_name: first, last_name: last } = destination;
  // The shortened name serves as the title and in both accessibility labels. If it is empty, the
  // title is left out and the delete label is just "Eliminar".
  const name = elipsisString(getName(destination), 25);
  // The destination's own address comes first, and a store's address is used only without one.
  // With neither, no address lines are shown.
  const place = address ?? store?.address;
  // The person is added only when both names are present: with a first name alone the entry is an
  // empty string, which the filter drops.
  const lines = [...(place ? addressLines(place) : []), first && last ? `${first} ${last}` : ''].filter(
    Boolean,
  );
  return (
    <ContentCard style={styles.card}>
      <Press
        accessibilityRole="radio"
        aria-checked={chosen}
        label={[name, ...lines].join(', ')}
        onPress={onChoose}
        style={styles.choice}
      >
        <RadioDot selected={chosen} />
        <View style={styles.texts}>
          {!!name && <ZofMediumText fontSize={16}>{name}</ZofMediumText>}
          {lines.map((line) => (
            <ZofText key={line} fontSize={14} style={styles.line}>
              {line}
            </ZofText>
          ))}
        </View>
      </Press>
      <IconButton
        icon="trash"
        medium
        accessibilityLabel={`Eliminar ${name}`.trim()}
        disabled={busy}
        onPress={onDelete}
        style={busy && styles.faded}
      />
    </ContentCard>
  );
}

/**
 * The card has no padding on the left, top and bottom, and the choice brings its own, so presses
 * near those edges count too.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 0, paddingRight: 4 },
  choice: { flex: 1, flexDirection: 'row', columnGap: 12, padding: 16, paddingRight: 4 },
  texts: { flex: 1, rowGap: 2 },
  line: { lineHeight: 20, color: ThemeColors.warmGray },
  faded: { opacity: 0.3 },
});
