/*
 * Turns the branches it gets as params into pins, and leads back with a button below the map.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { PinMap } from '~/platform/PinMap';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { CarrierHeading } from '../shared/CarrierHeading';

/** All branches of a carrier on a map, including those that only hand out parcels to buyers. */
export default function CarrierLocations() {
  useHeader({ title: 'Sucursales' });
  const navigation = useNavigation();
  // `data` is used unfiltered, unlike in the list of `CarrierDetails`.
  const { data, name } = useParams<'CarrierLocations'>();
  // A pin is the branch's name as `title` plus the fields of its address, laid flat beside it. The
  // address is spread last, so a field called `title` in it would replace the name.
  return (
    <ScreenSafeArea>
      <CarrierHeading name={name} />
      <PinMap pins={data.map(({ display_name: title, address }) => ({ title, ...address }))} />
      <SecondaryButton text="Volver" onPress={() => navigation.goBack()} style={styles.button} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 20, marginVertical: 12 } });
