import type {
  PartnerMessageRecord,
  PartnerRecord,
  PartnerRelationRecord,
  RelationSkuRecord,
  ResellerSaleDetailsRecord,
  ResellerSalesPage,
  SupplierSaleRecord,
  TrainingEvaluationRecord,
  TrainingProgressRecord,
  TrainingQuestionRecord,
} from '~/base/records/partner';
import type { Failure } from '../core/client';

/** The row above the messages, where earlier ones can be asked for. */
export const FETCH_BUTTON = 'fetchButton';
export type ChatRow = typeof FETCH_BUTTON | PartnerMessageRecord;

export const initialPartner = {
  status: '',
  loading: false,
  /** Of the last request that failed. */
  error: {} as Failure | undefined,

  isEligibleForReseller: false,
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

  /** Whose chat the next three belong to. */
  chatRelation: null as number | null,
  /** Oldest first. */
  comments: [] as ChatRow[],
  /** There are earlier ones. */
  hasNextPage: false,
  lastMessageDate: null as string | null,

  videoData: {} as Partial<TrainingProgressRecord>,
  questions: [] as TrainingQuestionRecord[],
  evaluation: null as TrainingEvaluationRecord | null,

  resellerSales: null as ResellerSalesPage | null,
  resellerSaleDetails: null as ResellerSaleDetailsRecord | null,
  supplierSales: [] as SupplierSaleRecord[],
  hasMoreSupplierSales: true,
};
export type PartnerState = typeof initialPartner;
