/*
 * Shows a grid of clothing sizes, with a line for each group of people and a cell for each kind of
 * garment. The list of sizes is loaded under a fixed key, then each entry of `sizeRows` is matched
 * with the size stored for it in the user's record. The cells are worked out once as a flat list
 * and divided among the groups while rendering.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GROUPS, sizeRows, storedSize, type SizeRow } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { Picture, type PictureName } from '~/ui/Picture';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AboutPanel } from './AboutPanel';

/**
 * The picture of each kind of row and the word a screen reader says for it. The `Record` type
 * makes a new kind of row a type error until it has an entry here.
 */
const pictures: Record<SizeRow['type'], [PictureName, spoken: string]> = {
  top: ['shirt', 'Remera'],
  bottom: ['trousers', 'Pantalón'],
  shoes: ['shoe', 'Calzado'],
};

interface UserSizesPanelProps {
  closet: UserRecord;
  onEdit?: () => unknown;
}

/** The sizes of the user and of those for whom she buys. */
export function UserSizesPanel({ closet, onEdit }: UserSizesPanelProps) {
  const { answer: sizes, loading } = useAnswer('sizes', profileOptions.sizes);
  // Each cell keeps the `key`, `type` and `group` of its row, which the rendering below needs.
  // They are worked out again only when the record or the loaded sizes change.
  const cells = useMemo(
    () =>
      sizeRows.map((row) => ({
        ...row,
        size: storedSize(row, sizes ?? [], closet.user_profiles ?? [], closet),
      })),
    [closet, sizes],
  );
  // Before the sizes have loaded, this can be true for a user who has chosen some, so the message
  // also waits for `loading`. The rows of the groups are drawn in either case.
  const isEmpty = cells.every(({ size }) => !size);
  return (
    <AboutPanel title="Mis talles:" onEdit={onEdit}>
      {isEmpty && !loading && (
        <ZofText fontSize={14} style={styles.none}>
          Sin talles seleccionados
        </ZofText>
      )}
      {GROUPS.map((group) => (
        <View key={group} style={styles.row}>
          <ZofText fontSize={14} style={styles.person}>
            {group}:
          </ZofText>
          {cells
            .filter((cell) => cell.group === group)
            .map(({ key, type, size }) => {
              // A cell without a size shows only its picture, while the spoken label says so in
              // words, as in "Remera: sin talle".
              const [picture, spoken] = pictures[type];
              return (
                <View
                  key={key}
                  accessible
                  accessibilityLabel={`${spoken}: ${size?.name ?? 'sin talle'}`}
                  style={styles.cell}
                >
                  <Picture name={picture} size={22} />
                  <ZofMediumText fontSize={14} numberOfLines={1} style={styles.size}>
                    {size?.name}
                  </ZofMediumText>
                </View>
              );
            })}
        </View>
      ))}
    </AboutPanel>
  );
}

const styles = StyleSheet.create({
  none: { color: ThemeColors.warmGray },
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center' },
  person: { width: 72 },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  size: { flexShrink: 1 },
});
