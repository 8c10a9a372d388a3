import type { UserMedia } from './media';
import type { LocalityRecord } from './shipping';

// Suppliers hand garments over to resellers, who sell them from their closets.

/** The two parties of an agreement. */
export type PartnerSide = 'supplier' | 'reseller';

/** The status of an agreement between a supplier and a reseller. */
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
  /** Her identity document. The other party only gets it after she has signed. */
  person_id?: string | null;
  date_created: string;
  /** If false, a reseller can't sell under the programme and gets no new suppliers. */
  active_program?: boolean;
  /** She wants no new suppliers for now. */
  paused?: boolean;
  /** The localities where she can hand over or take garments. */
  partner_regions?: LocalityRecord[];
  relations_total?: { active_relations: number; pending_relations: number; pending_contract: number };
  /** The brands and categories that a supplier has. */
  supplier_brands?: { brand: { id: number; name: string }; stock: number }[];
  supplier_subcategories?: { id: string; name: string; category: { name: string } }[];
}

/** An agreement, as part of the products that are sold under it. */
export interface RelationSummary {
  id: number;
  /** The SKU of each of its products begins with this. */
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

/** An agreement between a supplier and a reseller. */
export interface PartnerRelationRecord extends RelationSummary {
  status: PartnerStatus;
  date_created: string;
  date_approved?: string | null;
  date_finished?: string | null;
  date_ended?: string | null;
  /** Whether the three months are over that an agreement lasts at least. */
  contract_expired: boolean;
  signed_by_supplier: boolean;
  signed_by_reseller: boolean;
  chat_seen_by_supplier: boolean;
  chat_seen_by_reseller: boolean;
  supplier: PartnerRecord;
  reseller: PartnerRecord;
  partner_notices: PartnerNoticeRecord[];
  /** The reasons for which somebody wanted to end it. It ended for the last one. */
  disputes: { reason: string }[];
}

/** An agreement that a reseller can sell under. */
export interface RelationSkuRecord {
  partnerRelation: RelationSummary;
  /** The SKU for the next garment. Null if all are taken. */
  nextSku?: string | null;
}

export interface PartnerMessageRecord {
  id: number;
  comment: string;
  /** Null if the marketplace wrote it. */
  author?: PartnerRecord | null;
  date_created: string;
  attachment?: {
    id: number;
    original: string;
    /** The preview of a picture or a video. */
    chat_small?: string;
    chat_document_small?: string;
    /** Only documents have one. */
    attachment_name?: string;
  } | null;
}

export interface TrainingVideoRecord {
  title: string;
  /** The id of the video on the video service. */
  idPortrait: string;
}

/** How far a reseller has come with her training. */
export interface TrainingProgressRecord {
  videos: { description: string; videos: TrainingVideoRecord[] };
  /** One entry for each video that she has watched. */
  progress: unknown[];
  completed: boolean;
  /** The reseller didn't pass the evaluation. She may now skip through the videos without watching them. */
  trainingFailed: boolean;
}

export interface TrainingQuestionRecord {
  question: string;
  options: string[];
}

export interface TrainingEvaluationRecord {
  approved: boolean;
  /** Whether a supplier near her is already waiting. */
  hasMatches: boolean;
}

/** What a reseller sold of one supplier in one month. */
export interface ResellerMonthSaleRecord {
  /** From 1 to 12. */
  month: number;
  year: number;
  /** The nickname of the supplier. */
  username: string;
  total_sales: number;
  revenue_reseller: number;
  relation: { id: number };
}

export interface ResellerSalesPage {
  items: ResellerMonthSaleRecord[];
  /** The number of this page, from 0. */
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
