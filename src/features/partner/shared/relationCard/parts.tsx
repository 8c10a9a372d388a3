import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import dayjs from '~/base/dayjs';
import type { PartnerRelationRecord, PartnerSide, PartnerStatus } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { partnerPanelStyles } from '../partnerPanelStyles';
import { chatCloses } from '../relations';
import { YellowButton } from '../YellowButton';

/** The props of the components that render the content of a card, one for each status of the agreement. */
export interface BodyProps {
  relation: PartnerRelationRecord;
}
export type Bodies = Partial<Record<PartnerStatus, ComponentType<BodyProps>>>;

export const CardLink = (props: { text: string; onPress: () => unknown }) => (
  <UnderlinedLinkButton {...props} style={styles.link} textStyle={partnerPanelStyles.linkText} />
);

export const openContract = (relation: PartnerRelationRecord, userType: PartnerSide) =>
  navigate('PartnerContractScreen', { relation, userType });

/** For an agreement that one member, or both, still have to sign. */
export const Unsigned = ({ relation, side }: BodyProps & { side: PartnerSide }) => (
  <>
    <ZofBoldText fontSize={14}>Acuerdo pendiente de firma</ZofBoldText>
    <YellowButton
      text={relation[`signed_by_${side}`] ? 'VER ACUERDO' : 'FIRMAR ACUERDO'}
      onPress={() => openContract(relation, side)}
    />
  </>
);

/** Reminds both members to arrange the return of the garments before their chat closes. */
export function ChatWarning({ relation }: BodyProps) {
  const end = chatCloses(relation);
  const day = end?.format('DD/MM/YY') ?? '-';
  return (
    <View style={partnerPanelStyles.disableChatWarning}>
      <ZofText style={partnerPanelStyles.garmentReceptionText}>
        <ZofBoldText style={partnerPanelStyles.garmentReceptionText}>IMPORTANTE:</ZofBoldText>{' '}
        {end?.isBefore(dayjs())
          ? `El chat se deshabilitó el ${day}.`
          : `El chat se deshabilitará el ${day}. Coordiná la devolución de prendas antes de esa fecha.`}
      </ZofText>
    </View>
  );
}

// The button is high enough for a finger. The negative margin takes away the space that this leaves around its
// text.
const styles = StyleSheet.create({ link: { marginVertical: -8 } });
