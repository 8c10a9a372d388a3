/*
 * Leads a member through leaving on up to three pages of one component: the form, an optional
 * second question, and the result. The `way` supplies the texts, the reasons and the parts to
 * carry out, while `useParting` holds what she typed and runs the part she chose. Once there is a
 * result, it takes precedence over the other pages.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { Ready } from '~/ui/layout/Ready';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { DecisionPage } from '../DecisionPage';
import { PartingResultPage } from './PartingResultPage';
import { useParting } from './useParting';
import { useReasons } from './useReasons';
import type { Bond, Part, Way } from './ways';

const missing = { reason: 'Elegí un motivo', opinion: 'Contanos un poco más' };

/**
 * Lets a member end an agreement or leave the programme: she gives a reason, confirms it if necessary, and reads
 * the result.
 */
export function Leaving({ way, ...bond }: { way: Way } & Omit<Bond, 'partner'>) {
  const navigation = useNavigation();
  const reasons = useReasons(way.reasonsOf);
  // Turned on only for a way with a `confirmation`; the others send straight from the form.
  const [isAsking, setAsking] = useState(false);
  const { typed, change, part, isSending, result, dialog } = useParting(bond);
  const { reason, opinion } = typed;
  const { isWhole, errors } = useCheckedForm({ reason, opinion }, missing);
  // Returns a handler instead of calling `part` at once, so the request starts on the press and
  // not during rendering.
  const carryOut = (decided: Part) => () => part(decided);
  const leave = () => navigation.goBack();

  // The early returns have to stay below all the hooks, because React needs the same hooks in the
  // same order on each render.
  if (result) return <PartingResultPage {...result} />;
  if (isAsking && reason && way.confirmation) {
    // `refuse` changes what "no" means. In the supplier's `end` both buttons carry out a part, one
    // to leave and one to get another reseller; without `refuse`, "no" just goes back.
    const { text, no, yes, refuse } = way.confirmation;
    return (
      <DecisionPage
        title={way.title}
        isSending={isSending}
        no={{ text: no, onPress: refuse ? carryOut(refuse) : leave }}
        yes={{ text: yes, onPress: carryOut(way.accept) }}
      >
        <ZofText style={styles.text}>{text(reason.name)}</ZofText>
        {dialog}
      </DecisionPage>
    );
  }
  // The opinion is asked for only after a reason is chosen. `dialog` is rendered here and in the
  // second question, since a part can be started from either page.
  return (
    <DecisionPage
      title={way.title}
      isSending={isSending}
      no={{ text: 'Cancelar', onPress: leave }}
      yes={{
        text: 'Aceptar',
        disabled: !isWhole,
        onPress: way.confirmation ? () => setAsking(true) : carryOut(way.accept),
      }}
    >
      <ZofText style={styles.text}>{way.question}</ZofText>
      <Ready of={reasons}>
        {(options) => (
          <DropdownSelect
            title="Motivos"
            options={options}
            optName="name"
            optValue="value"
            optSelected={reason?.value}
            onSelect={(chosen) => change({ reason: chosen })}
          />
        )}
      </Ready>
      {reason && (
        <>
          <ZofText style={styles.text}>{way.invitation}</ZofText>
          <CheckedField error={errors.opinion}>
            <MessageInput
              height={90}
              accessibilityLabel="Tu opinión"
              placeholder="Escribí acá"
              keyboardType={way.keyboard}
              value={opinion}
              onChangeText={(text) => change({ opinion: text })}
            />
          </CheckedField>
        </>
      )}
      {dialog}
    </DecisionPage>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 24, textAlign: 'center' } });
