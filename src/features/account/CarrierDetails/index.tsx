/*
 * Shows a carrier's branches in one place as a list, with a button that opens them on a map. The
 * page requests nothing itself: the branches, the carrier's name and the place come as params from
 * the page that opened it. The list is narrowed by `branchesFor`, while the map gets the params'
 * `data` whole, so it can show more branches than the list.
 */
import { StyleSheet, View } from 'react-native';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { branchesFor } from '~/blocks/branches/usePlaces';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofLightText } from '~/ui/text';
import { CarrierHeading } from '../shared/CarrierHeading';

/**
 * Outside the component because it needs nothing from it. So the list gets the same function at
 * each render.
 */
const renderItem = ({ item }: { item: CarrierBranchRecord }) => (
  <ZofLightText fontSize={16} style={styles.branch}>
    Sucursal {item.display_name}
  </ZofLightText>
);

/** The branches of one carrier where a seller can hand in parcels. */
export default function CarrierDetails() {
  useHeader({ title: 'Sucursales' });
  // `state` may be missing, and its select is then empty. `region` is read without a check, so
  // whoever opens this page must pass it.
  const { data, name, state, region } = useParams<'CarrierDetails'>();
  // The two selects just display the place: each has at most one option, which is already
  // selected, and `onSelect` does nothing. Offering more places here would also need new `data`,
  // since the branches belong to the params and don't follow the selects.
  return (
    <ScreenSafeArea>
      <CarrierHeading name={name} />
      <View style={styles.places}>
        <View style={styles.place}>
          <DropdownSelect
            title="Provincias"
            options={state ? [state] : []}
            optName="name"
            optValue="id"
            optSelected={state?.id}
            onSelect={() => undefined}
          />
        </View>
        <View style={styles.place}>
          <DropdownSelect
            title="Localidades"
            options={[region]}
            optName="name"
            optValue="id"
            optSelected={region.id}
            onSelect={() => undefined}
          />
        </View>
      </View>
      <List
        data={branchesFor('deliver', data)}
        renderItem={renderItem}
        ItemSeparatorComponent={Divider}
        contentContainerStyle={styles.list}
      />
      <SecondaryButton
        text="Ver sucursales en el mapa"
        onPress={() => navigate('CarrierLocations', { data, name })}
        style={styles.button}
      />
    </ScreenSafeArea>
  );
}

/**
 * `place` gives both selects the same share of the width, however long the names in them are.
 */
const styles = StyleSheet.create({
  places: { flexDirection: 'row', columnGap: 12, paddingHorizontal: 20 },
  place: { flex: 1 },
  list: { padding: 20 },
  branch: { paddingVertical: 16, textAlign: 'center' },
  button: { marginHorizontal: 20, marginVertical: 12 },
});
