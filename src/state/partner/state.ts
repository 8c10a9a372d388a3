import type {
  PartnerMessageRecord,
  PartnerRecord,
  PartnerRelationRecord,
  RelationSkuRecord,
  SupplierSaleRecord,
  TrainingEvaluationRecord,
  TrainingProgressRecord,
} from '~/base/records/partner';

/** The first row of `comments`. It stands for the button that loads earlier messages. */
export const FETCH_BUTTON = 'fetchButton';
export type ChatRow = typeof FETCH_BUTTON | PartnerMessageRecord;

export const initialPartner = {
  /** The resellers near a supplier who has just asked to join. Null if there are none. */
  matchedPartners: null as unknown,

  partner: null as PartnerRecord | null,
  relationsTotal: { activeRelations: 0, pendingRelations: 0, pendingContract: 0 } as {
    activeRelations?: number;
    pendingRelations?: number;
    pendingContract?: number;
  },
  /** The agreements that were loaded last. The request may have filtered them by status. */
  partnerRelations: [] as PartnerRelationRecord[],
  relationsSkus: [] as RelationSkuRecord[],

  /** The agreement whose chat is in `comments`. */
  chatRelation: null as number | null,
  /** Oldest first. */
  comments: [] as ChatRow[],
  /** Whether there are earlier messages to load. */
  hasNextPage: false,

  videoData: {} as Partial<TrainingProgressRecord>,
  evaluation: null as TrainingEvaluationRecord | null,

  supplierSales: [] as SupplierSaleRecord[],
};
export type PartnerState = typeof initialPartner;
