/*
 * Lists the branches of one locality, either as radio buttons or as plain rows. The options and
 * the choice live in the `branch` step that the caller passes in, so pressing a row only calls
 * `choose`, and the new `chosen` comes back through the props.
 */
import { StyleSheet, View } from 'react-native';
import { inOneLine } from '~/base/labels/shipping';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import type { Step } from '~/blocks/branches/usePlaces';
import { NotYet } from '~/ui/layout/Ready';
import { List } from '~/ui/list/List';
import { Press } from '~/ui/press';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface BranchListProps {
  /**
   * Carries the loading and failure state along with the options.
   */
  branch: Step<CarrierBranchRecord>;
  /** The branches can't be chosen, because the carrier accepts the parcel at all of them. */
  readOnly: boolean;
}

/** The branches in the chosen locality. */
export function BranchList({ branch, readOnly }: BranchListProps) {
  // `chosen` is compared by identity, so it must be one of the objects in `options`. It is also
  // handed to the list as `extraData`, because `options` doesn't change with the choice and the
  // rows wouldn't be drawn again.
  const { options, chosen, choose, loading, failed } = branch;
  if (loading || failed) return <NotYet {...branch} />;
  return (
    <List
      accessibilityRole={readOnly ? undefined : 'radiogroup'}
      data={options}
      extraData={chosen}
      renderItem={({ item }) => {
        const name = <ZofLightText fontSize={16}>{`Sucursal ${inOneLine(item.display_name)}`}</ZofLightText>;
        // No role and no press handler, so screen readers don't announce a choice that can't be
        // made.
        if (readOnly) return <View style={styles.row}>{name}</View>;
        return (
          <Press
            accessibilityRole="radio"
            aria-checked={item === chosen}
            onPress={() => choose(item)}
            style={[styles.row, item === chosen && styles.chosen]}
          >
            {name}
          </Press>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
  chosen: { backgroundColor: ThemeColors.mediumGray },
});
