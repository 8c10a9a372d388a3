import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PartnerRegionsEditor } from '../shared/panel/PartnerRegionsEditor';
import { PayoutCard } from './PayoutCard';
import type { Panel } from './usePanel';

/** The agreement that keeps her from leaving, if one does. */
const bindingOf = (relations: readonly PartnerRelationRecord[]): PartnerRelationRecord | undefined =>
  relations.find((one) => one.status === 'STATUS_SIGNED' && !one.contract_expired) ??
  relations.find((one) => one.status === 'STATUS_SIGNED') ??
  relations.find((one) => one.status === 'STATUS_PENDING_CONTRACT') ??
  relations[0];

function leave(relations: readonly PartnerRelationRecord[]) {
  const relation = bindingOf(relations);
  navigate('SupplierResignScreen', { relation, expired: relation?.contract_expired, isDropout: !relation });
}

/** What leaving means depends on her agreements: they have to be known. */
function LeaveLink({ panel: { relations, failed, retry } }: { panel: Panel }) {
  if (relations) return <UnderlinedLinkButton text="Quiero darme de baja" onPress={() => leave(relations)} />;
  return (
    <View style={styles.unknown}>{failed ? <RetryNotice onRetry={retry} /> : <Loader size="small" />}</View>
  );
}

/** What a supplier can change about her part in the programme. */
export const ProfileTab = ({ panel }: { panel: Panel }) => (
  <ScrollArea contentContainerStyle={styles.content}>
    <LeaveLink panel={panel} />
    <PayoutCard />
    <PartnerRegionsEditor />
  </ScrollArea>
);

const styles = StyleSheet.create({
  content: { rowGap: 16, padding: 16 },
  // As high as the link.
  unknown: { minHeight: 45 },
});
