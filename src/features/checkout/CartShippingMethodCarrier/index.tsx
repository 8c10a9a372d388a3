/*
 * Lets the user choose a branch of the carrier from the route's params and enter who will collect
 * the purchase. `usePlaces` holds the choice of the branch and `useRecipient` the details of the
 * person, and `save` sends both in one request. When that succeeds, the address list opens with
 * this carrier selected.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { BranchPicker } from '~/blocks/branches/BranchPicker';
import { usePlaces } from '~/blocks/branches/usePlaces';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { saveShippingStore } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ZofMediumText } from '~/ui/text';
import { FormPage } from '../shared/FormPage';
import { RecipientFields, useRecipient } from '../shared/RecipientFields';

/** A branch of a carrier where she, or whom she names, collects what she buys. */
export default function CartShippingMethodCarrier() {
  useHeader({ title: 'Sucursales' });
  const { carrier } = useParams<'CartShippingMethodCarrier'>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const places = usePlaces(carrier?.id, 'receive');
  // The button needs more than `isWhole`: a `personId` of 6 characters still keeps it disabled,
  // and one of 7 is enough.
  const { recipient, isWhole, field } = useRecipient();
  const [saving, setSaving] = useState(false);
  const branch = places.branch.chosen;

  const save = async () => {
    // The button is already disabled without a branch, but it doesn't look at the carrier, so a
    // missing one is caught here.
    if (!branch || !carrier) return;
    setSaving(true);
    const last = await dispatch(saveShippingStore({ store: branch.id, ...recipient }));
    // Comes before the check of the result, so that the button can be pressed again after a
    // failure.
    setSaving(false);
    // The user may leave while the request runs. Without the check for focus, a late success would
    // take her away from the page she has gone to.
    if (saveShippingStore.done.match(last) && navigation.isFocused()) {
      navigate('ShippingAddressList', { addressType: carrier.name, selectedCarrier: carrier });
    }
  };
  return (
    <FormPage>
      <ZofMediumText fontSize={16}>Seleccionar sucursal de {carrier?.name.toUpperCase()}</ZofMediumText>
      <BranchPicker {...places} />
      <RecipientFields field={field} asInDocument />
      <OutlineButton
        text="Ver sucursales en el mapa"
        disabled={!places.locality.chosen}
        onPress={() => openNew('CartShippingMethodMap', { carrierId: carrier?.id })}
      />
      <PrimaryButton
        text="Elegir sucursal"
        disabled={!branch || !isWhole || recipient.personId.length < 7}
        loading={saving}
        onPress={save}
      />
    </FormPage>
  );
}
