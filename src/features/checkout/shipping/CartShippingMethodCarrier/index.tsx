/*
 * Joins two sources of state into one form: `usePlaces` for the branch and `useNewStore` for the
 * person who collects there. A single check covers both, so the button is only enabled when a
 * branch is chosen and the person's data are complete. After saving, the buyer gets to the list of
 * her destinations with this carrier.
 */
import { usePlaces } from '~/blocks/branches/usePlaces';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { ZofMediumText } from '~/ui/text';
import { FormPage } from '../shared/FormPage';
import { missingInRecipient, RecipientFields } from '../shared/RecipientFields';
import { useNewStore } from '../shared/useNewStore';
import { BranchPicker } from './BranchPicker';

/** The least number of digits that a DNI has. */
const SHORTEST = 7;

/** The buyer adds a branch of a carrier where she, or another person, collects her parcels. */
export default function CartShippingMethodCarrier() {
  useHeader({ title: 'Sucursales' });
  const { carrier } = useParams<'CartShippingMethodCarrier'>();
  // Limits the places to this carrier and to branches where parcels can be received.
  const places = usePlaces(carrier?.id, 'receive');
  // Runs after the branch is saved. The carrier goes along as a whole record, since the list needs
  // it to open this page again for another branch.
  const { recipient, field, save, isSending } = useNewStore(() => {
    if (carrier) navigate('ShippingAddressList', { addressType: carrier.name, selectedCarrier: carrier });
  });
  const branch = places.branch.chosen;
  // The last argument adds a rule to the check for missing fields. For '30123' the length 5 is
  // below 7, so the message is given; for '30123456' the rule yields false, which means no error.
  const { isWhole, errors } = useCheckedForm(
    { ...recipient, branch },
    { ...missingInRecipient, branch: 'Elegí una localidad y su sucursal' },
    { personId: recipient.personId.length < SHORTEST && `El DNI debe tener al menos ${SHORTEST} dígitos` },
  );
  return (
    <FormPage>
      <ZofMediumText fontSize={16}>Seleccionar sucursal de {carrier?.name.toUpperCase()}</ZofMediumText>
      <BranchPicker {...places} error={errors.branch} />
      <RecipientFields field={field} errors={errors} asInDocument />
      <OutlineButton
        text="Ver sucursales en el mapa"
        disabled={!places.locality.chosen}
        onPress={() => openNew('CartShippingMethodMap', { carrierId: carrier?.id })}
      />
      <PrimaryButton
        text="Elegir sucursal"
        disabled={!isWhole}
        loading={isSending}
        onPress={() => branch && save(branch.id)}
      />
    </FormPage>
  );
}
