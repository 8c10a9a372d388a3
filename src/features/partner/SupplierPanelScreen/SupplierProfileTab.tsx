/*
 * Puts together the profile tab: the link for leaving the programme, the payout accounts and the
 * localities. The link needs the agreements, so `Ready` holds it back until `areLoaded` confirms
 * them, and offers a retry through `pages.open` if they failed. The other two cards don't wait for
 * that. On a press, `closestOf` picks the agreement and `leave` passes it to the resign page.
 */
import { StyleSheet, View } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { Ready } from '~/ui/layout/Ready';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PartnerRegionsEditor } from '../shared/panel/PartnerRegionsEditor';
import { areLoaded } from '../shared/panel/useRelations';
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
  // Without an agreement that is still open she leaves the programme itself. If all of hers are
  // finished, `relation` and `expired` are undefined and `isDropout` is true; with a signed one
  // whose term runs, the last two are both false.
  navigate('SupplierResignScreen', { relation, expired: relation?.contract_expired, isDropout: !relation });
}

/** The settings of a supplier. */
export const SupplierProfileTab = ({ panel: { relations, pages } }: { panel: Panel }) => (
  <ScrollArea contentContainerStyle={styles.content}>
    <View style={styles.leave}>
      <Ready
        of={{ answer: areLoaded(pages) ? relations : undefined, failed: pages.failed, retry: pages.open }}
      >
        {(loaded) => <UnderlinedLinkButton text="Quiero darme de baja" onPress={() => leave(loaded)} />}
      </Ready>
    </View>
    <PayoutCard />
    <PartnerRegionsEditor />
  </ScrollArea>
);

/**
 * The minimum height keeps room for the link while the agreements load, so that the cards below
 * move less when it appears.
 */
const styles = StyleSheet.create({ content: { rowGap: 16, padding: 16 }, leave: { minHeight: 45 } });
