import { usePlaces } from '~/blocks/branches/usePlaces';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ZofMediumText } from '~/ui/text';
import { FormPage } from '../shared/FormPage';
import { RecipientFields, useRecipient } from '../shared/RecipientFields';
import { useNewStore } from '../shared/useNewStore';
import { BranchPicker } from './BranchPicker';

/** The buyer adds a branch of a carrier where she, or another person, collects her parcels. */
export default function CartShippingMethodCarrier() {
  useHeader({ title: 'Sucursales' });
  const { carrier } = useParams<'CartShippingMethodCarrier'>();
  const places = usePlaces(carrier?.id, 'receive');
  const { recipient, isWhole, field } = useRecipient();
  const branch = places.branch.chosen;

  const { saving, save } = useNewStore(() => {
    if (carrier) navigate('ShippingAddressList', { addressType: carrier.name, selectedCarrier: carrier });
  });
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
        onPress={() => branch && save({ store: branch.id, ...recipient })}
      />
    </FormPage>
  );
}
