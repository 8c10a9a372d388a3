import type { PartnerRelationRecord, PartnerStatus } from '~/base/records/partner';
import { matching } from '~/base/search';

/** What each list of the panel holds. */
const lists = {
  active: ['STATUS_PENDING_CONTRACT', 'STATUS_SIGNED'],
  pending: ['STATUS_PENDING'],
  finished: ['STATUS_FINISHED'],
} satisfies Record<string, PartnerStatus[]>;
export type ListName = keyof typeof lists;

const isOn = (list: ListName, { status }: PartnerRelationRecord) =>
  (lists[list] as PartnerStatus[]).includes(status);

/** The first list that has somebody. */
export const listOf = (relations: readonly PartnerRelationRecord[]): ListName =>
  (Object.keys(lists) as ListName[]).find((list) => relations.some((one) => isOn(list, one))) ?? 'active';

/** Those of the list whose supplier, or the code of whose products, has what was typed. */
export function shownOn(
  list: ListName,
  relations: readonly PartnerRelationRecord[],
  typed: string,
): readonly PartnerRelationRecord[] {
  const listed = relations.filter((relation) => isOn(list, relation));
  return matching(listed, typed, ({ sku, supplier }) => [supplier.user?.username, sku].join('\n'));
}
