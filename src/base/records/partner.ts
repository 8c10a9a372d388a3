/** What an agreement of a supplier and a reseller has come to. */
export type PartnerStatus =
  'STATUS_PENDING' | 'STATUS_PENDING_CONTRACT' | 'STATUS_SIGNED' | 'STATUS_FINISHED';

/** What a seller and her supplier agreed on: garments of the supplier are sold under it. */
export interface PartnerRelationRecord {
  id: number;
  /** Begins the SKU of each of its products. */
  sku: string;
  supplier: { id: number; user: { username: string } };
}

/** An agreement that a reseller can sell under. */
export interface RelationSkuRecord {
  partnerRelation: PartnerRelationRecord;
  /** For its next garment; none once all are taken. */
  nextSku?: string | null;
}
