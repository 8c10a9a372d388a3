/*
 * Serves two tasks with one form, told apart by the `dispatchNotice` param: a report needs a
 * quantity and a date, a proposal only a quantity. The typed text comes from `useSending`, and
 * `useCheckedForm` decides from it whether the button to accept is enabled. Each task sends its
 * own request, and both lead to the supplier's panel when done. A report without its agreed
 * delivery sends nothing and shows a dialog instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSending } from '~/blocks/sending/useSending';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { createNoticeDispatched, createNoticeProposal } from '~/state/partner/relationCreators';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { ZofBoldText, ZofText } from '~/ui/text';
import { DecisionPage } from '../shared/DecisionPage';
import { RoundField } from '../shared/RoundField';
import { DateMaskInput } from './DateMaskInput';
import { isoDayOf } from './deliveryDate';

const texts = {
  report: {
    title: 'Informar entrega de prendas',
    text: 'Si le entregaste prendas a tu revendedor completá los siguientes campos:',
  },
  proposal: {
    title: 'Quiero entregar más prendas',
    text: 'Indicá la cantidad de prendas que le querés entregar a tu vendedor',
  },
};

const openPanel = () => navigate('SupplierPanelScreen');
const then = { onDone: openPanel };
/**
 * The text that both fields start with. A proposal has no date field, so its date stays empty.
 */
const nothing = { quantity: '', date: '' };

interface FieldProps {
  label?: string;
  error?: string;
  children: ReactNode;
}

const Field = ({ label, error, children }: FieldProps) => (
  <View style={styles.field}>
    {label !== undefined && <ZofBoldText fontSize={15}>{label}</ZofBoldText>}
    <CheckedField error={error}>{children}</CheckedField>
  </View>
);

/** A supplier reports that she has handed garments over, or proposes to hand over more. */
export default function PartnerGarmentSupplyScreen() {
  const navigation = useNavigation();
  const {
    relation,
    dispatchNotice: isReport,
    lastPartnerNotice: lastDelivery,
  } = useParams<'PartnerGarmentSupplyScreen'>();
  // Differs by task and by relation, such as "delivery for 12" and "more garments for 12", so what
  // is typed for one isn't mistaken for the other.
  const about = `${isReport ? 'delivery' : 'more garments'} for ${relation.id}`;
  const { typed, change, send, isSending } = useSending(about, nothing);
  const { quantity, date } = typed;
  // For the case that the params don't have the agreed delivery. Closing this dialog opens the panel, which loads
  // the deliveries again.
  const missing = useErrorDialog(openPanel);
  // Undefined until the date is complete and exists: "05/03/2024" gives "2024-03-05", but
  // "31/04/2024" gives nothing.
  const day = isoDayOf(date);
  // The first object tells what is filled in, the second what to say when it is missing, the third
  // what to say when it is wrong. For a proposal the date is `true`, which counts as filled in.
  // With the empty text instead, a proposal could never be whole.
  const { isWhole, errors } = useCheckedForm(
    { quantity, date: !isReport || date },
    { quantity: 'Falta la cantidad', date: 'Falta la fecha' },
    {
      quantity: Number(quantity) < 1 && 'Ingresá al menos una prenda',
      date: isReport && !day && 'Revisá la fecha: día, mes y año, como 05/03/2026',
    },
  );

  const { title, text } = texts[isReport ? 'report' : 'proposal'];
  const accept = () => {
    if (!isReport) return send('enviar tu propuesta', createNoticeProposal(relation.id, { quantity }), then);
    // Has to come before the sending, because a report is addressed by the id of the delivery,
    // whereas a proposal uses the id of the relation.
    if (!lastDelivery) return missing.tell(undefined);
    // `day` can't be undefined here: without it a report has an error, and the button that calls
    // `accept` is disabled.
    return send(
      'informar la entrega',
      createNoticeDispatched(lastDelivery.id, { date: day!, quantity }),
      then,
    );
  };
  // An empty quantity shows no error in a proposal, only in a report. The button is disabled in
  // both cases.
  return (
    <DecisionPage
      title={title}
      isSending={isSending}
      no={{ text: 'Cancelar', onPress: () => navigation.goBack() }}
      yes={{ text: 'Aceptar', onPress: accept, disabled: !isWhole }}
    >
      <ZofText style={styles.text}>{text}</ZofText>
      <Field
        label={isReport ? 'Cantidad de prendas entregadas' : undefined}
        error={isReport || quantity ? errors.quantity : undefined}
      >
        <RoundField
          accessibilityLabel="Cantidad de prendas"
          placeholder="Ingresá"
          value={quantity}
          onChangeText={(text) => change({ quantity: text })}
        />
      </Field>
      {isReport && (
        <Field label="Fecha de entrega" error={errors.date}>
          <DateMaskInput date={date} setDate={(text) => change({ date: text })} />
        </Field>
      )}
      {missing.dialog}
    </DecisionPage>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  field: { alignSelf: 'center', width: '60%', rowGap: 8 },
});
