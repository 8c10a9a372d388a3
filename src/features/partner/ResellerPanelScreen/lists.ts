import type { PartnerRelationRecord, PartnerStatus } from '~/base/records/partner';
import { matching } from '~/base/search';

/** The statuses of the agreements in each list. */
const lists = {
  active: ['STATUS_PENDING_CONTRACT', 'STATUS_SIGNED'],
  pending: ['STATUS_PENDING'],
  finished: ['STATUS_FINISHED'],
} satisfies Record<string, PartnerStatus[]>;
export type ListName = keyof typeof lists;

const isOn = (list: ListName, { status }: PartnerRelationRecord) =>
  (lists[list] as PartnerStatus[]).includes(status);

/** The first list that isn't empty. */
export const listOf = (relations: readonly PartnerRelationRecord[]): ListName =>
  (Object.keys(lists) as ListName[]).find((list) => relations.some((one) => isOn(list, one))) ?? 'active';

/** The agreements in the list for which the name of the supplier or the SKU contains the typed text. */
export function shownOn(
  list: ListName,
  relations: readonly PartnerRelationRecord[],
  typed: string,
): readonly PartnerRelationRecord[] {
  const listed = relations.filter((relation) => isOn(list, relation));
  return matching(listed, typed, ({ sku, supplier }) => [supplier.user?.username, sku].join('\n'));
}
