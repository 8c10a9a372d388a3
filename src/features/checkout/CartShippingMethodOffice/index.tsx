/*
 * Shows a form for the person who will collect an order at an office, and saves that person
 * together with the office as the shipping choice. The office comes from the route's `method` and
 * the person from `useRecipient`, whose `isWhole` enables the button.
 */
import { StyleSheet } from 'react-native';
import { officeLines } from '~/base/purchase/destinations';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { saveShippingStore } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { FormPage } from '../shared/FormPage';
import { RecipientFields, useRecipient } from '../shared/RecipientFields';

/** Who may collect her parcels at an office. */
export default function CartShippingMethodOffice() {
  const { method } = useParams<'CartShippingMethodOffice'>();
  useHeader({ title: method && `Retiro en ${officeLines(method)[0]}` });
  const dispatch = useAppDispatch();
  const { recipient, isWhole, field } = useRecipient();

  const save = () => {
    // Without `method` there is no office id to save, so a press does nothing, even when the form
    // is whole.
    if (!method) return;
    // The result isn't awaited, so the navigation below doesn't depend on whether the saving
    // succeeds.
    void dispatch(saveShippingStore({ store: method.id, ...recipient }));
    // The form may have been opened past the list; a step back from there must not lead to it again.
    navigate('ShippingSelection');
    openNew('ShippingAddressList', { addressType: 'office' });
  };
  const head = (
    <InfoHeaderBanner
      height={90}
      title={'Cargá los datos de quien va \na retirar tu pedido:'}
      titleStyle={styles.title}
    />
  );
  return (
    <FormPage head={head}>
      <RecipientFields field={field} />
      <PrimaryButton text="GUARDAR" disabled={!isWhole} onPress={save} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ title: { top: 0 } });
