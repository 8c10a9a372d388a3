import type { PartnerRelationRecord, PartnerStatus } from '~/base/records/partner';

/** What each list of the panel holds. */
export const lists = {
  active: ['STATUS_PENDING_CONTRACT', 'STATUS_SIGNED'],
  pending: ['STATUS_PENDING'],
  finished: ['STATUS_FINISHED'],
} satisfies Record<string, PartnerStatus[]>;
export type ListName = keyof typeof lists;

/** Those of the list whose supplier, or the code of whose products, has what was typed. */
export function shownOn(
  list: ListName | undefined,
  relations: readonly PartnerRelationRecord[],
  typed: string,
): PartnerRelationRecord[] {
  const statuses: PartnerStatus[] = list ? lists[list] : [];
  const wanted = typed.trim().toLowerCase();
  return relations.filter(
    ({ status, sku, supplier }) =>
      statuses.includes(status) &&
      [supplier.user?.username, sku].some((text) => text?.toLowerCase().includes(wanted)),
  );
}
