/*
 * Shows one place as two pickers, a province and one of its localities, with a button to remove
 * it. The row itself comes from the parent, and each choice goes back through `onChange` as a
 * whole new row. The pickers always get `failed: false`, because failures are shown as a notice
 * below them. If the provinces have failed, the row shows no notice of its own, since
 * `LocalityRows` shows one for all rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProvinceRecord } from '~/base/records/shipping';
import { PlacePicker } from '~/blocks/branches/PlacePicker';
import { useAnswer, type Answered } from '~/blocks/useAnswer';
import { IconButton } from '~/ui/buttons/IconButton';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ZofText } from '~/ui/text';
import type { LocalitiesOf } from './useLocalitiesOf';
import type { PlaceRow } from './localityRows';

interface LocalityRowProps {
  row: PlaceRow;
  /**
   * Loaded once in `LocalityRows` and shared by its rows.
   */
  provinces: Answered<ProvinceRecord[]>;
  localitiesOf: LocalitiesOf;
  /**
   * The row passed on must keep its `key`, because `localityRows` finds the row to replace by it.
   */
  onChange: (row: PlaceRow) => void;
  /** Undefined for the only row, because it can't be removed. */
  onRemove?: () => void;
}

/**
 * The picker shows its name only while it is empty, so the label shows it above. Screen readers skip the label,
 * because the picker always has its name for them.
 */
const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <ZofText aria-hidden fontSize={13}>
      {label}
    </ZofText>
    {children}
  </View>
);

export function LocalityRow({ row, provinces, localitiesOf, onChange, onRemove }: LocalityRowProps) {
  // Asked by the id of the province, so choosing another province asks for another list.
  const localities = useAnswer(row.province?.id, localitiesOf);
  return (
    <View>
      <View style={styles.row}>
        <Labelled label="Provincia">
          <PlacePicker
            title="Provincia"
            step={{
              ...provinces,
              failed: false,
              options: provinces.answer ?? [],
              chosen: row.province,
              // Built without `locality` on purpose: the old one belongs to the previous province.
              // A row with key 2 and both places chosen becomes key 2 with only the new province,
              // and its locality must be chosen again.
              choose: (province) => onChange({ key: row.key, province }),
            }}
          />
        </Labelled>
        <Labelled label="Localidad">
          <PlacePicker
            title="Localidad"
            step={{
              ...localities,
              failed: false,
              options: localities.answer ?? [],
              chosen: row.locality,
              // Spreading the row keeps its key and province, and replaces only the locality.
              choose: (locality) => onChange({ ...row, locality }),
            }}
          />
        </Labelled>
        {onRemove && (
          <IconButton
            icon="trash"
            accessibilityLabel={`Quitar ${row.locality?.name ?? 'localidad'}`}
            onPress={onRemove}
          />
        )}
      </View>
      {localities.failed && !provinces.failed && <RetryNotice onRetry={localities.retry} />}
    </View>
  );
}

/**
 * Aligning at the end puts the trash button level with the pickers instead of the labels above
 * them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 10 },
  field: { flex: 1, rowGap: 6 },
});
