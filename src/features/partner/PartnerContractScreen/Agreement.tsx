/*
 * Renders the whole agreement from one relation: title, greeting, numbered clauses and the two
 * signatures. The clauses come from clausesOf, which gets the reseller's username and the approval
 * date as text, and their numbers are added here. Both names appear in the greeting from the
 * start, but in the signature blocks only once that side has signed.
 */
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { PartnerRecord, PartnerRelationRecord } from '~/base/records/partner';
import { ZofBoldText, ZofText } from '~/ui/text';
import { clausesOf } from './clauses';

/**
 * The greeting and the signatures use this full name, while the clauses name the reseller's closet
 * by username.
 */
const nameOf = ({ user }: PartnerRecord) => `${user.first_name} ${user.last_name}`;

/**
 * Nested in the text of the greeting, so the bold name flows with its sentence.
 */
const Name = ({ of }: { of: PartnerRecord }) => <ZofBoldText>{nameOf(of)}</ZofBoldText>;

const Greeting = ({ supplier, reseller }: PartnerRelationRecord) => (
  <View style={styles.paragraphs}>
    <ZofText style={styles.text}>
      ¡Felicitaciones, <Name of={supplier} /> y <Name of={reseller} />! Ya están en contacto para vender en el
      programa ZAR EDU.
    </ZofText>
    <ZofText style={styles.text}>
      <Name of={supplier} />, te asignamos a <Name of={reseller} /> para que revenda tus prendas en tu zona.
    </ZofText>
    <ZofText style={styles.text}>
      Como primer paso, ambas partes tienen que leer y aceptar este acuerdo, que siempre van a encontrar en su
      panel.
    </ZofText>
    <ZofText style={styles.text}>
      Una vez firmado, por el chat del programa van a poder coordinar un encuentro para conocerse y empezar a
      vender.
    </ZofText>
    <ZofText style={styles.text}>Usen siempre ese canal, así ambas partes están protegidas.</ZofText>
    <ZofText style={styles.text}>¡Mucha suerte!{'\n'}MOLBRANI</ZofText>
  </View>
);

interface SignatureProps {
  side: string;
  party: PartnerRecord;
  /**
   * While false, only the side is shown; the name and the document number appear together once it
   * is true.
   */
  signed: boolean;
}
const Signature = ({ side, party, signed }: SignatureProps) => (
  <View>
    <ZofBoldText style={styles.text}>{side}</ZofBoldText>
    {signed && <ZofText style={styles.text}>{nameOf(party)}</ZofText>}
    {signed && <ZofText style={styles.text}>{party.person_id}</ZofText>}
  </View>
);

/** The text of the agreement, with the signatures that it has so far. */
export function Agreement({ relation }: { relation: PartnerRelationRecord }) {
  const { supplier, reseller, date_approved } = relation;
  // A missing date gives an empty string, and clausesOf then leaves out the brackets that would
  // hold it. The square brackets keep 'de' from being read as part of the format.
  const since = getOffsetDate(date_approved)?.format('D [de] MMMM [de] YYYY') ?? '';
  return (
    <>
      <View accessibilityRole="header">
        <ZofBoldText style={styles.title}>ACUERDO DE REVENTA</ZofBoldText>
        <ZofBoldText style={styles.subtitle}>Mercadería en consignación</ZofBoldText>
      </View>
      <Greeting {...relation} />
      {clausesOf(reseller.user.username, since).map(({ heading, paragraphs }, clause) => (
        <View key={heading} style={styles.paragraphs}>
          <ZofBoldText accessibilityRole="header" style={styles.text}>
            {heading}
          </ZofBoldText>
          {paragraphs.map((paragraph, index) => {
            // Both indexes start at zero: the second paragraph of the fourth clause has clause 3
            // and index 1, and gets '4.2'. No two paragraphs share a number, so it is the key as
            // well.
            const number = `${clause + 1}.${index + 1}`;
            return (
              <ZofText key={number} style={styles.text}>
                <ZofBoldText>{number}</ZofBoldText> {paragraph}
              </ZofText>
            );
          })}
        </View>
      ))}
      <ZofBoldText style={styles.proof}>
        En prueba de conformidad se acepta el acuerdo de manera online:
      </ZofBoldText>
      <Signature side="COMITENTE (Parte vendedora)" party={supplier} signed={relation.signed_by_supplier} />
      <Signature
        side="CONSIGNATARIO (Parte revendedora)"
        party={reseller}
        signed={relation.signed_by_reseller}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 20, textAlign: 'center' },
  subtitle: { fontSize: 16, textAlign: 'center' },
  paragraphs: { rowGap: 10 },
  text: { fontSize: 14, lineHeight: 21 },
  proof: { fontSize: 16, lineHeight: 23 },
});
