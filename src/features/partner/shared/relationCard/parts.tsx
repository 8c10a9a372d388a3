import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { PartnerRelationRecord, PartnerSide, PartnerStatus } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { partnerPanelStyles } from '../partnerPanelStyles';
import { chatCloses } from '../relations';

/** What a card says and offers for one status of its agreement. */
export interface BodyProps {
  relation: PartnerRelationRecord;
}
export type Bodies = Partial<Record<PartnerStatus, ComponentType<BodyProps>>>;

interface ActionProps {
  text: string;
  onPress: () => unknown;
  disabled?: boolean;
}
export const YellowButton = (props: ActionProps) => (
  <PrimaryButton
    {...props}
    style={partnerPanelStyles.signButton}
    textStyle={partnerPanelStyles.signButtonText}
  />
);
export const CardLink = (props: ActionProps) => (
  <UnderlinedLinkButton {...props} textStyle={partnerPanelStyles.linkText} />
);

export const openContract = (relation: PartnerRelationRecord, userType: PartnerSide) =>
  navigate('PartnerContractScreen', { relation, userType });

/** An agreement that one of the two, or both, still have to sign. */
export const Unsigned = ({ relation, side }: BodyProps & { side: PartnerSide }) => (
  <>
    <ZofBoldText>Acuerdo pendiente de firma</ZofBoldText>
    <YellowButton
      text={relation[`signed_by_${side}`] ? 'VER ACUERDO' : 'FIRMAR ACUERDO'}
      onPress={() => openContract(relation, side)}
    />
  </>
);

/** The garments have to go back while the two can still write to each other. */
export const ChatWarning = ({ relation }: BodyProps) => (
  <View style={partnerPanelStyles.disableChatWarning}>
    <ZofText style={partnerPanelStyles.garmentReceptionText}>
      <ZofBoldText style={partnerPanelStyles.garmentReceptionText}>IMPORTANTE:</ZofBoldText> El chat se
      deshabilitará el {chatCloses(relation)?.format('DD/MM/YY') ?? '-'}. Coordiná la devolución de prendas
      antes de esa fecha.
    </ZofText>
  </View>
);
