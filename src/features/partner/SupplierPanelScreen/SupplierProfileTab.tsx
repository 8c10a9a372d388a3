import { StyleSheet } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PartnerRegionsEditor } from '../shared/panel/PartnerRegionsEditor';
import { PayoutCard } from './PayoutCard';
import type { Panel } from './useSupplierPanel';

/** Of her agreements the one that she parts from: first of all the one that still has to hold. */
const closestOf = (relations: readonly PartnerRelationRecord[]): PartnerRelationRecord | undefined =>
  relations.find((one) => one.status === 'STATUS_SIGNED' && !one.contract_expired) ??
  relations.find((one) => one.status === 'STATUS_SIGNED') ??
  relations.find((one) => one.status !== 'STATUS_FINISHED');

function leave(relations: readonly PartnerRelationRecord[]) {
  const relation = closestOf(relations);
  navigate('SupplierResignScreen', { relation, expired: relation?.contract_expired, isDropout: !relation });
}

/** What a supplier can change about her part in the programme. */
export const SupplierProfileTab = ({ panel }: { panel: Panel }) => (
  <ScrollArea contentContainerStyle={styles.content}>
    <UnderlinedLinkButton text="Quiero darme de baja" onPress={() => leave(panel.relations)} />
    <PayoutCard />
    <PartnerRegionsEditor />
  </ScrollArea>
);

const styles = StyleSheet.create({ content: { rowGap: 16, padding: 16 } });
