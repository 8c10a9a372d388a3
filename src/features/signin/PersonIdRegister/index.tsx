import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { useHeader } from '~/ui/header/useHeader';
import { FormField } from '~/ui/inputs/FormField';
import { Loader } from '~/ui/layout/Loader';
import { ZofText } from '~/ui/text';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import { FormPage } from '../shared/FormPage';
import { Dialogs } from './Dialogs';
import { lengths, useTaxId } from './useTaxId';

const names = ['Primeros dos dígitos', 'Ocho dígitos del medio', 'Último dígito'];

/** The number under which the tax agency knows a seller. No shipment is labelled without one. */
export default function PersonIdRegister() {
  const { edit } = useParams<'PersonIdRegister'>();
  useHeader({ title: 'CUIT / CUIL', back: edit === undefined ? () => navigate('Sales') : undefined });
  const taxId = useTaxId(edit);
  if (taxId.loading) return <Loader />;

  const findOut = () => {
    taxId.clear();
    navigate('Help', { uri: AppConfig.taxIdHelpURL });
  };
  return (
    <FormPage>
      <ZofText fontSize={16} style={styles.label}>
        CUIT o CUIL
      </ZofText>
      <View style={styles.boxes}>
        {taxId.boxes.map((digits, index) => (
          <Fragment key={index}>
            {index > 0 && <ZofText> - </ZofText>}
            <FormField
              accessibilityLabel={names[index]}
              value={digits}
              onChangeText={(text) => taxId.type(index, text)}
              maxLength={lengths[index]}
              keyboardType="number-pad"
              autoComplete="off"
              importantForAutofill="no"
              containerStyle={index === 1 ? styles.wide : styles.small}
              style={styles.digits}
            />
          </Fragment>
        ))}
      </View>
      <PrimaryButton
        text="GUARDAR"
        disabled={!taxId.isWhole}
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
  boxes: { flexDirection: 'row', alignItems: 'center', marginBottom: 32 },
  small: { width: 64 },
  wide: { flex: 1 },
  digits: { textAlign: 'center' },
  save: { width: '100%' },
  findOut: { marginTop: 12 },
});
