/*
 * Draws one saved alert as a card, with its alias, its chips, a frequency picker and a trash
 * button. The card keeps no state of its own. The picker gets its selected value from `alert`, and
 * a choice or a press just calls back to the parent, so a new frequency shows up when the parent
 * passes a changed alert.
 */
import { StyleSheet, View } from 'react-native';
import type { AlertFrequency, SavedSearchAlert } from '~/base/records/alert';
import { IconButton } from '~/ui/buttons/IconButton';
import { softShadow } from '~/ui/layout/shadow';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofBoldText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AlertChips } from '../shared/AlertChips';
import { chipsOfAlert } from '../shared/chips';

interface AlertCardProps {
  alert: SavedSearchAlert;
  onFrequency: (hours: AlertFrequency) => unknown;
  onDelete: () => unknown;
}

/**
 * `hours` is what `onFrequency` receives: 24 for a day and 7 × 24 = 168 for a week. An alert with
 * another frequency has no matching option here.
 */
const frequencies: { hours: AlertFrequency; name: string }[] = [
  { hours: 24, name: 'Diaria' },
  { hours: 168, name: 'Semanal' },
];

export const AlertCard = ({ alert, onFrequency, onDelete }: AlertCardProps) => (
  <View style={styles.card}>
    <ZofBoldText fontSize={25}>{alert.alias}</ZofBoldText>
    <AlertChips chips={chipsOfAlert(alert)} />
    <View style={styles.row}>
      <View style={styles.frequency}>
        <DropdownSelect
          title="Frecuencia"
          options={frequencies}
          optName="name"
          optValue="hours"
          optSelected={alert.frequency}
          onSelect={({ hours }) => onFrequency(hours)}
        />
      </View>
      <IconButton
        icon="trash"
        accessibilityLabel={`Eliminar ${alert.alias}`}
        onPress={onDelete}
        style={styles.trash}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 15, backgroundColor: ThemeColors.white, boxShadow: softShadow },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Aligns the icon with the texts, because the area that can be pressed is wider than the icon.
  trash: { marginRight: -10 },
  frequency: { width: '65%' },
});
