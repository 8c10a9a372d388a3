/*
 * Sends a member's signature for one agreement. The route gives the relation and the side she
 * signs for; the digits she types are held by useSending, which gets the agreement's id, and the
 * accept button hands them to signContract. On success she goes to the panel of her side, while a
 * refusal opens an alert over the same page, so she can correct the number and sign again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSending, type FailureTexts } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { isRefused } from '~/state/core/ask';
import { signContract } from '~/state/partner/relationCreators';
import { TextField } from '~/ui/inputs/TextField';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { DecisionPage } from '../shared/DecisionPage';
import { ProgrammeAlert } from '../shared/ProgrammeAlert';
import { openResellerPanel } from '../shared/resellerPanel';

/**
 * Indexed with the same `type` that picks the signer's record in `relation`, so its keys must
 * match the names of the two sides.
 */
const panels = {
  supplier: () => navigate('SupplierPanelScreen'),
  reseller: () => openResellerPanel('initActive'),
};

const refused = {
  title: 'Uups!',
  message: 'Ocurrió un error al firmar el contrato. Verifica que tu DNI sea correcto e intenta nuevamente.',
};
const nothing = { personId: '' };

/** Lets a member sign an agreement with the number of her identity document. */
export default function ContractSignScreen() {
  const navigation = useNavigation();
  const { relation, type } = useParams<'ContractSignScreen'>();
  const { typed, change, send, isSending } = useSending(`contract ${relation.id}`, nothing);
  // Stays a string of at most eight digits, since the field drops everything else before it calls
  // change: '1x2' becomes '12', and '12.345.678' becomes '12345678'.
  const { personId } = typed;
  // Undefined means that no alert is shown, and closing the alert sets it back to that.
  const [refusal, setRefusal] = useState<FailureTexts>();
  const sign = () =>
    send('firmar el acuerdo', signContract(relation.id, relation[type].id, { personId }), {
      onDone: panels[type],
      news: 'Firmaste el acuerdo',
      // A refusal supplies its own texts and hands them to setRefusal, which opens the alert
      // below. Any other failure gets undefined, so it isn't blamed on the document number.
      failure: (last) => (isRefused(last) ? { ...refused, show: setRefusal } : undefined),
    });
  return (
    <DecisionPage
      title="Aceptar acuerdo"
      isSending={isSending}
      no={{ text: 'Rechazar', onPress: () => navigation.goBack() }}
      yes={{ text: 'Aceptar', onPress: sign }}
    >
      <ZofText style={styles.text}>
        Al aceptar, confirmás que estás de acuerdo con los términos y condiciones establecidos en el acuerdo
        de reventa del programa ZAR EDU.
      </ZofText>
      <View style={styles.row}>
        <ZofBoldText fontSize={16}>DNI</ZofBoldText>
        <TextField
          accessibilityLabel="DNI"
          keyboardType="number-pad"
          textContentType="none"
          autoComplete="off"
          value={personId}
          onChangeText={(text) => change({ personId: text.replace(/\D/g, '').slice(0, 8) })}
          style={styles.field}
        />
      </View>
      <ProgrammeAlert
        visible={!!refusal}
        title={refusal?.title}
        message={refusal?.message}
        onClose={() => setRefusal(undefined)}
      />
    </DecisionPage>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 16 },
  field: {
    width: '50%',
    height: 46,
    fontSize: 18,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.fontColorGray,
  },
});
