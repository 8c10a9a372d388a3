import type {
  PartnerMessageRecord,
  PartnerRecord,
  PartnerRelationRecord,
  RelationSkuRecord,
  SupplierSaleRecord,
  TrainingEvaluationRecord,
  TrainingProgressRecord,
} from '~/base/records/partner';

/** The row above the messages, where earlier ones can be asked for. */
export const FETCH_BUTTON = 'fetchButton';
export type ChatRow = typeof FETCH_BUTTON | PartnerMessageRecord;

export const initialPartner = {
  /** Null when no reseller is near the supplier. */
  matchedPartners: null as unknown,

  partner: null as PartnerRecord | null,
  relationsTotal: { activeRelations: 0, pendingRelations: 0, pendingContract: 0 } as {
    activeRelations?: number;
    pendingRelations?: number;
    pendingContract?: number;
  },
  /** Those that were asked for last, of whatever status. */
  partnerRelations: [] as PartnerRelationRecord[],
  relationsSkus: [] as RelationSkuRecord[],

  /** Whose chat the next two belong to. */
  chatRelation: null as number | null,
  /** Oldest first. */
  comments: [] as ChatRow[],
  /** There are earlier ones. */
  hasNextPage: false,

  videoData: {} as Partial<TrainingProgressRecord>,
  evaluation: null as TrainingEvaluationRecord | null,

  supplierSales: [] as SupplierSaleRecord[],
};
export type PartnerState = typeof initialPartner;
