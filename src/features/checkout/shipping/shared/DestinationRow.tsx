/*
 * Draws a saved destination as a radio button with a trash button beside it. It keeps no state:
 * the parent says what is chosen or busy and handles both presses. The two buttons are siblings,
 * so deleting a destination doesn't choose it as well.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/ui/buttons/IconButton';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface DestinationRowProps {
  /**
   * May be empty. Then there is no title, and the trash button is labelled just "Eliminar".
   */
  name: string;
  /**
   * The lines must differ from each other, as each is the React key of its text.
   */
  lines: string[];
  chosen: boolean;
  /** Disables the button that deletes the destination. */
  busy?: boolean;
  onChoose: () => void;
  /**
   * The result is ignored, so an async function fits too.
   */
  onDelete: () => unknown;
}

/** One of the buyer's saved destinations. */
export const DestinationRow = ({ name, lines, chosen, busy, onChoose, onDelete }: DestinationRowProps) => (
  <View style={styles.row}>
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
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: 4 },
  choice: { flex: 1, flexDirection: 'row', columnGap: 12, padding: 16, paddingRight: 4 },
  texts: { flex: 1, rowGap: 2 },
  line: { lineHeight: 20, color: ThemeColors.warmGray },
  faded: { opacity: 0.3 },
});
