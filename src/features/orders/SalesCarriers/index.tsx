/*
 * Lets the user find a carrier's branch by province and locality and, where a choice is allowed,
 * hand the parcel in there. usePlaces supplies the state of the three steps for one carrier, and
 * PlaceFields and BranchList both work on it. The main button passes the chosen branch to handIn,
 * which gets its order and purpose from the same route parameters as this page.
 */
import { StyleSheet, View } from 'react-native';
import { shippedBy } from '~/base/labels/shipping';
import { PlaceFields } from '~/blocks/branches/PlaceFields';
import { usePlaces } from '~/blocks/branches/usePlaces';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Footer } from '~/ui/layout/FooterPage';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ZofText } from '~/ui/text';
import { Band } from '../shared/Band';
import { useCarrierName } from '../shared/useCarrierName';
import { BranchList } from './BranchList';
import { useHandIn } from './useHandIn';

/**
 * The branches where a parcel can be handed in. The user chooses one, except for a sale with Correo Argentino,
 * which accepts the parcel at any of its branches.
 */
export default function SalesCarriers() {
  useHeader({ title: 'Sucursales' });
  const params = useParams<'SalesCarriers'>();
  const { orderId, carrierId, CA = false, changeShop, usedForRequestedChanges } = params;
  // The list of branches stays hidden until a locality is chosen, unless branches are already
  // loading.
  const { province, locality, branch } = usePlaces(carrierId, 'deliver');
  const { handIn, isSending } = useHandIn(params);
  // The fallback fills in only for null or undefined. The name is shown only when CA is false.
  const carrier = useCarrierName(orderId) ?? 'Oca';
  // With CA true and no requested change, the list is only for reading and the main button is
  // missing. With CA true for a requested change, readOnly is false and a branch must be chosen.
  const readOnly = CA && !usedForRequestedChanges;
  const { chosen } = branch;
  return (
    <ScreenSafeArea>
      {CA ? (
        <ZofText fontSize={16} style={styles.carrier}>
          {shippedBy('Correo Argentino')}
        </ZofText>
      ) : (
        <Band carrier={shippedBy(carrier)} title="Elegí la sucursal desde donde querés enviar tu pedido" />
      )}
      <View style={styles.places}>
        <PlaceFields province={province} locality={locality} />
      </View>
      <View style={styles.branches}>
        {(locality.chosen || branch.loading) && <BranchList branch={branch} readOnly={readOnly} />}
      </View>
      <Footer>
        {chosen && !readOnly && (
          <PrimaryButton
            text={changeShop ? 'CAMBIAR SUCURSAL' : 'CONTINUAR'}
            loading={isSending}
            onPress={() => handIn(chosen)}
          />
        )}
        <SecondaryButton
          text="Ver sucursales en el mapa"
          onPress={() => openNew('SalesCarrierMap', { carrierId })}
        />
      </Footer>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  carrier: { paddingTop: 20, textAlign: 'center' },
  places: { padding: 20 },
  branches: { flex: 1 },
});
