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

/** What a card says and offers for one status of its agreement. */
export interface BodyProps {
  relation: PartnerRelationRecord;
}
export type Bodies = Partial<Record<PartnerStatus, ComponentType<BodyProps>>>;

export const CardLink = (props: { text: string; onPress: () => unknown }) => (
  <UnderlinedLinkButton {...props} style={styles.link} textStyle={partnerPanelStyles.linkText} />
);

export const openContract = (relation: PartnerRelationRecord, userType: PartnerSide) =>
  navigate('PartnerContractScreen', { relation, userType });

/** An agreement that one of the two, or both, still have to sign. */
export const Unsigned = ({ relation, side }: BodyProps & { side: PartnerSide }) => (
  <>
    <ZofBoldText fontSize={14}>Acuerdo pendiente de firma</ZofBoldText>
    <YellowButton
      text={relation[`signed_by_${side}`] ? 'VER ACUERDO' : 'FIRMAR ACUERDO'}
      onPress={() => openContract(relation, side)}
    />
  </>
);

/** The garments have to go back while the two can still write to each other. */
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

// High enough for a finger, without so much room around its text.
const styles = StyleSheet.create({ link: { marginVertical: -8 } });
