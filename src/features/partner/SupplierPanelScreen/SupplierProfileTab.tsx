import { StyleSheet } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PartnerRegionsEditor } from '../shared/panel/PartnerRegionsEditor';
import { PayoutCard } from './PayoutCard';
import type { Panel } from './useSupplierPanel';

/**
 * The agreement that the supplier ends when she wants to leave. One whose minimum term isn't over comes first,
 * because it keeps her in the programme.
 */
const closestOf = (relations: readonly PartnerRelationRecord[]): PartnerRelationRecord | undefined =>
  relations.find((one) => one.status === 'STATUS_SIGNED' && !one.contract_expired) ??
  relations.find((one) => one.status === 'STATUS_SIGNED') ??
  relations.find((one) => one.status !== 'STATUS_FINISHED');

function leave(relations: readonly PartnerRelationRecord[]) {
  const relation = closestOf(relations);
  navigate('SupplierResignScreen', { relation, expired: relation?.contract_expired, isDropout: !relation });
}

/** The settings of a supplier. */
export const SupplierProfileTab = ({ panel }: { panel: Panel }) => (
  <ScrollArea contentContainerStyle={styles.content}>
    <UnderlinedLinkButton text="Quiero darme de baja" onPress={() => leave(panel.relations)} />
    <PayoutCard />
    <PartnerRegionsEditor />
  </ScrollArea>
);

const styles = StyleSheet.create({ content: { rowGap: 16, padding: 16 } });
