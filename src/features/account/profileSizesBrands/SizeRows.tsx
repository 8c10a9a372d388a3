/*
 * Draws the rows of sizes under one heading per group, in the order of GROUPS. Each row gets only
 * the sizes that fit it and its own entry in `chosen`. When a strip reports a press, the new id is
 * merged into a copy of all the choices and handed to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { GROUPS, sizeRows, sizesFor, type SizeChoice, type SizeRow } from '~/base/profileChoices';
import type { SizeRecord } from '~/base/records/catalogue';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { SizeStrip } from './SizeStrip';

/**
 * The title also starts the row's accessibility label, as in "JEAN Hombre", which the tests use to
 * find a row.
 */
const titles: Record<SizeRow['type'], string> = { top: 'REMERA', bottom: 'JEAN', shoes: 'CALZADO' };

interface SizeRowsProps {
  sizes: readonly SizeRecord[];
  /**
   * Has one entry per row, under the row's key: the id of a size, or null if none is chosen.
   */
  chosen: SizeChoice;
  /**
   * Gets the choices of all rows, not just the changed one, so the caller can replace the old
   * object.
   */
  onChange: (sizes: SizeChoice) => void;
}

/** Nine rows of sizes. The user can choose one size in each. */
export const SizeRows = ({ sizes, chosen, onChange }: SizeRowsProps) =>
  GROUPS.map((group) => (
    <View key={group} style={styles.group}>
      <ZofMediumText fontSize={16} accessibilityRole="header">
        {group}
      </ZofMediumText>
      {sizeRows
        .filter((row) => row.group === group)
        .map((row) => (
          <View key={row.key} accessibilityLabel={`${titles[row.type]} ${group}`} style={styles.row}>
            <ZofMediumText fontSize={13} style={styles.title}>
              {titles[row.type]}
            </ZofMediumText>
            <SizeStrip
              sizes={sizesFor(row, sizes)}
              chosen={chosen[row.key]}
              onChange={(id) => onChange({ ...chosen, [row.key]: id })}
            />
          </View>
        ))}
    </View>
  ));

const styles = StyleSheet.create({
  group: { rowGap: 12, marginTop: 20 },
  row: { rowGap: 8 },
  title: { color: ThemeColors.zofRed },
});
