import { StyleSheet } from 'react-native';
import { officeLines } from '~/base/purchase/destinations';
import { backTo, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { FormPage } from '../shared/FormPage';
import { missingInRecipient, RecipientFields } from '../shared/RecipientFields';
import { useNewStore } from '../shared/useNewStore';

/** The buyer says who collects her parcels at an office of the marketplace. */
export default function CartShippingMethodOffice() {
  const { method } = useParams<'CartShippingMethodOffice'>();
  useHeader({ title: `Retiro en ${officeLines(method)[0]}` });
  const { recipient, field, save, isSending } = useNewStore(() => {
    // The list of offices may not be open below this form. So go back to `ShippingSelection` and open the list
    // from there. Then going back from the list doesn't lead to this form again.
    backTo('ShippingSelection');
    openNew('ShippingAddressList', { addressType: 'office' });
  });
  const { isWhole, errors } = useCheckedForm(recipient, missingInRecipient);
  const head = (
    <InfoHeaderBanner
      height={90}
      title={'Cargá los datos de quien va \na retirar tu pedido:'}
      titleStyle={styles.title}
    />
  );
  return (
    <FormPage head={head}>
      <RecipientFields field={field} errors={errors} />
      <PrimaryButton text="GUARDAR" disabled={!isWhole} loading={isSending} onPress={() => save(method.id)} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ title: { top: 0 } });
