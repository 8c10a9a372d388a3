/*
 * Shows the three boxes of the tax number and the button that looks it up. `useTaxId` holds the
 * number, the requests and the outcome; this component passes them to the boxes, the button and
 * the dialogs. The button works only with a whole number, and saving starts from the confirmation
 * in `Dialogs`, not from here.
 */
import { StyleSheet } from 'react-native';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { isWholeTaxId, TaxIdBoxes } from '~/ui/inputs/TaxIdBoxes';
import { Loader } from '~/ui/layout/Loader';
import { ZofText } from '~/ui/text';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import { FormPage } from '../shared/FormPage';
import { Dialogs } from './Dialogs';
import { useTaxId } from './useTaxId';

/** Asks for the seller's tax number, which a sale needs for its shipping label. */
export default function PersonIdRegister() {
  const { edit } = useParams<'PersonIdRegister'>();
  // Here a missing `edit` differs from false: only when it is missing does the header's back
  // button lead to 'Sales'. `useTaxId` treats both alike, as a sale.
  useHeader({ title: 'CUIT / CUIL', back: edit === undefined ? () => navigate('Sales') : undefined });
  const taxId = useTaxId(edit);
  // The loader replaces the boxes and the dialogs too. The number and the outcome survive because
  // they live in the hook, which must therefore be called before this return.
  if (taxId.loading) return <Loader />;

  // Empties the boxes first, so that she comes back from the help page to a fresh start.
  const findOut = () => {
    taxId.clear();
    navigate('Help', { uri: AppConfig.taxIdHelpURL });
  };
  return (
    <FormPage>
      <ZofText fontSize={16} style={styles.label}>
        CUIT o CUIL
      </ZofText>
      <TaxIdBoxes value={taxId.boxes} onChange={taxId.type} />
      <PrimaryButton
        text="GUARDAR"
        disabled={!isWholeTaxId(taxId.boxes)}
        onPress={taxId.lookUp}
        style={[sellFlowStyles.button, styles.save]}
      />
      <TextLinkButton
        text="¿No sabés tu número de CUIT/CUIL? Averigualo acá"
        style={styles.findOut}
        onPress={findOut}
      />
      <Dialogs {...taxId} />
      {taxId.errorDialog}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  label: { color: ThemeColors.warmGray },
  save: { width: '100%', marginTop: 32 },
  findOut: { marginTop: 12 },
});
