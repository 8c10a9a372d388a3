import type { UserMedia } from './media';
import type { LocalityRecord } from './shipping';

// Suppliers hand garments over to resellers, who sell them from their closets.

/** On which side of an agreement somebody stands. */
export type PartnerSide = 'supplier' | 'reseller';

/** What an agreement of a supplier and a reseller has come to. */
export type PartnerStatus =
  /** Matched: the reseller has to approve the supplier. */
  | 'STATUS_PENDING'
  /** Waits for the signatures. */
  | 'STATUS_PENDING_CONTRACT'
  | 'STATUS_SIGNED'
  | 'STATUS_FINISHED';

/** A membership in the programme. */
export interface PartnerRecord {
  id: number;
  user: {
    username: string;
    first_name: string;
    last_name: string;
    media?: UserMedia | null;
    last_activity: string;
  };
  /** Her identity document. The other side gets it once she has signed. */
  person_id?: string | null;
  date_created: string;
  /** Switched off, a reseller neither sells nor is matched under the programme. */
  active_program?: boolean;
  /** She wants no new suppliers for now. */
  paused?: boolean;
  /** Where she hands garments over, or takes them. */
  partner_regions?: LocalityRecord[];
  relations_total?: { active_relations: number; pending_relations: number; pending_contract: number };
  /** What a supplier has to sell. */
  supplier_brands?: { brand: { id: number; name: string }; stock: number }[];
  supplier_subcategories?: { id: string; name: string; category: { name: string } }[];
}

/** An agreement as its garments name it. */
export interface RelationSummary {
  id: number;
  /** Begins the SKU of each of its products. */
  sku: string;
  supplier: { id: number; user: { username: string } };
}

/** A delivery of garments: proposed, then dispatched, then approved. */
export interface PartnerNoticeRecord {
  id: number;
  quantity: number;
  date_dispatched?: string | null;
  approved_by_reseller: boolean;
}

/** What a supplier and a reseller agreed on. */
export interface PartnerRelationRecord extends RelationSummary {
  status: PartnerStatus;
  date_created: string;
  date_approved?: string | null;
  date_finished?: string | null;
  date_ended?: string | null;
  /** The three months are over for which it holds at least. */
  contract_expired: boolean;
  signed_by_supplier: boolean;
  signed_by_reseller: boolean;
  chat_seen_by_supplier: boolean;
  chat_seen_by_reseller: boolean;
  supplier: PartnerRecord;
  reseller: PartnerRecord;
  partner_notices: PartnerNoticeRecord[];
  /** Why it ended stands in the last one. */
  disputes: { reason: string }[];
}

/** An agreement that a reseller can sell under. */
export interface RelationSkuRecord {
  partnerRelation: RelationSummary;
  /** For its next garment; none once all are taken. */
  nextSku?: string | null;
}

export interface PartnerMessageRecord {
  id: number;
  comment: string;
  /** None: the marketplace wrote it. */
  author?: PartnerRecord | null;
  date_created: string;
  attachment?: {
    id: number;
    original: string;
    /** Of a picture or a video. */
    chat_small?: string;
    chat_document_small?: string;
    /** Only documents have one. */
    attachment_name?: string;
  } | null;
}

export interface TrainingVideoRecord {
  title: string;
  /** On the video service. */
  idPortrait: string;
}

/** How far a reseller has come with her training. */
export interface TrainingProgressRecord {
  videos: { description: string; videos: TrainingVideoRecord[] };
  /** One entry for each video that she has watched. */
  progress: unknown[];
  completed: boolean;
  /** She didn't pass the evaluation: she may go through the videos without watching them again. */
  trainingFailed: boolean;
}

export interface TrainingQuestionRecord {
  question: string;
  options: string[];
}

export interface TrainingEvaluationRecord {
  approved: boolean;
  /** A supplier waits near her already. */
  hasMatches: boolean;
}

/** What a reseller sold of one supplier in one month. */
export interface ResellerMonthSaleRecord {
  /** From 1 to 12. */
  month: number;
  year: number;
  /** The supplier's. */
  username: string;
  total_sales: number;
  revenue_reseller: number;
  relation: { id: number };
}

export interface ResellerSalesPage {
  items: ResellerMonthSaleRecord[];
  /** Which page this is, from 0. */
  offset: number;
  hasMore: boolean;
}

interface Shares {
  revenue_supplier?: number;
  revenue_reseller?: number;
}
export interface ResellerSaleDetailsRecord {
  products: (Shares & { product_id: number; title: string })[];
  totals: Shares;
}

/** A garment of a supplier that was sold. */
export interface SupplierSaleRecord {
  product_id: number;
  sku: string;
  product_title: string;
  supplier_share: number;
  order_id: number;
  /** "PENDING", "COOLDOWN" or "READY". */
  financial_status: string;
}

/** Reasons of one kind: code to label. */
export type Motives = Record<string, string>;
/** The reasons that the server's settings offer. */
export interface PartnerMotiveLists {
  motives: {
    /** To end an agreement, or to leave the programme. */
    supplier_motives: Motives;
    supplier_dropout_motives: Motives;
    reseller_motives: Motives;
    reseller_dropout_motives: Motives;
  };
  /** To refuse a supplier. */
  relations: { reject_reasons: Motives };
}
