/*
 * Draws one agreement as a card, for a supplier or a reseller. `RelationCard` uses the reader's
 * side and the agreement's status to look up a body component, while `linesOf` works out the short
 * texts that `CardHead` puts under the other member's name. The bodies hold the actions, so the
 * card itself adds just the link to the supplier's data.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { formatDateInWords } from '~/base/dates';
import type { PartnerRelationRecord, PartnerSide } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { ContentCard } from '~/ui/layout/ContentCard';
import { CardHead } from './CardHead';
import { resellerBodies } from './resellerBodies';
import { supplierBodies } from './supplierBodies';
import { CardLink } from './parts';

interface RelationCardProps {
  relation: PartnerRelationRecord;
  /** The reader's side of the agreement. */
  side: PartnerSide;
}

const bodies = { supplier: supplierBodies, reseller: resellerBodies };

/** The lines below the name of the other member. */
function linesOf({ status, sku, date_ended, ...parties }: PartnerRelationRecord, side: PartnerSide) {
  const isFinished = status === 'STATUS_FINISHED';
  // Unless the agreement is finished, the first entry is `false`, which `CardHead` skips.
  if (side === 'supplier')
    return [isFinished && 'ACUERDO FINALIZADO', formatDateInWords(parties.reseller.date_created)];
  if (isFinished) return ['ACUERDO FINALIZADO', formatDateInWords(date_ended) || '-'];
  return [status === 'STATUS_SIGNED' ? `SKU: ${sku}` : formatDateInWords(parties.supplier.date_created)];
}

/**
 * The card for an agreement, with what the reader can do next. `supplierBodies` and `resellerBodies` have the
 * content for each status.
 */
export const RelationCard = memo(({ relation, side }: RelationCardProps) => {
  // Both tables are partial. The supplier's has no entry for `STATUS_PENDING`, so `Body` is
  // undefined there and the card shows its head alone.
  const Body = bodies[side][relation.status];
  return (
    <ContentCard style={styles.card}>
      <CardHead relation={relation} side={side} lines={linesOf(relation, side)}>
        {side === 'reseller' && relation.status === 'STATUS_SIGNED' && (
          <CardLink text="ver datos" onPress={() => navigate('SupplierInfoScreen', { relation })} />
        )}
      </CardHead>
      {Body && <Body relation={relation} />}
    </ContentCard>
  );
});
RelationCard.displayName = 'RelationCard';

const styles = StyleSheet.create({ card: { rowGap: 10 } });
