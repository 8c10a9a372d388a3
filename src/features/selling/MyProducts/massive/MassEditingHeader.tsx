/*
 * Shows the switch for mass editing and, while it is on, the buttons that open its dialogs. It
 * keeps no state: a press sends a partial change, and `isOn` comes back from the page. Switching
 * on only asks for the start dialog, so the switch shows as on once a selection exists, even an
 * empty one. Switching off sends `OFF`, the state that the page's reducer starts with.
 */
import type { Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasRole } from '~/base/roles';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Switch } from '~/ui/buttons/Switch';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText } from '~/ui/text';
import { OFF, type MassEditing } from './state';

interface MassEditingHeaderProps {
  isOn: boolean;
  change: Dispatch<Partial<MassEditing>>;
}

export function MassEditingHeader({ isOn, change }: MassEditingHeaderProps) {
  // Read from `statsPrivate`, unlike the vacation role, which the provider reads from
  // `userDetails`.
  const isReseller = useAppSelector(({ auth }) => hasRole(auth.statsPrivate, 'ROLE_RESELLER'));
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        <ZofMediumText fontSize={13}>Edición masiva</ZofMediumText>
        <Switch
          label="Edición masiva"
          value={isOn}
          onChange={(on) => change(on ? { dialog: 'start' } : OFF)}
        />
      </View>
      {isOn && (
        <ScrollArea horizontal contentContainerStyle={styles.tools}>
          <PrimaryButton text="Editar precio" onPress={() => change({ dialog: 'price' })} />
          {isReseller && (
            <PrimaryButton text="Modificar vendedor (SKU)" onPress={() => change({ dialog: 'sku' })} />
          )}
        </ScrollArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginBottom: 10 },
  row: { minHeight: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tools: { columnGap: 10, paddingTop: 10 },
});
