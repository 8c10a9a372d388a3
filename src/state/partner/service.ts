import { address, query } from '~/base/address';
import type {
  PartnerMessageRecord,
  PartnerRecord,
  PartnerRelationRecord,
  PartnerStatus,
  RelationSkuRecord,
  ResellerSaleDetailsRecord,
  ResellerSalesPage,
  SupplierSaleRecord,
  TrainingEvaluationRecord,
  TrainingProgressRecord,
  TrainingQuestionRecord,
} from '~/base/records/partner';
import { addFile } from '~/platform/file';
import type { PickedFile } from '~/platform/file.types';
import { ApiClient } from '../core/client';
import { getHeaders, getUser } from '../core/session';

const get = <Body>(path: string) => ApiClient.get<Body>(path, getHeaders());
/** Its failures are the caller's affair alone: no dialog of the app tells of them. */
const getQuietly = <Body>(path: string) => ApiClient.get<Body>(path, { ...getHeaders(), quiet: true });
const post = <Body = unknown>(path: string, body: object = {}) =>
  ApiClient.post<Body>(path, body, getHeaders());

export interface SupplierRequest {
  partnerRegions: number[];
  supplierSubcategories: string[];
  supplierBrands: { stock: number; brand: number }[];
}
export interface ResellerRequest {
  partnerRegions: number[];
  resellerStock: number;
}
/** Which of somebody's agreements are asked for: without `status` those of every one. */
export interface RelationsAsked {
  status?: PartnerStatus[];
  query?: string;
}
/** Why somebody ends something: `reason` is a code of the settings. */
export interface Farewell {
  reason: string;
  partnerFeedback: string;
}
export interface Delivery {
  /** "YYYY-MM-DD" */
  date: string;
  quantity: string;
}
export interface WrittenMessage {
  /** May be empty beside a file. */
  comment: string;
  attachment?: PickedFile;
}
/** From the video at this place to the one after it, or from the one after it back to this one. */
export interface TrainingStep {
  index: number;
  advance: 'next' | 'back';
}
export interface SalesAsked {
  /** "03"; the two go together. */
  month?: string;
  year?: string;
  /** The id of her membership. */
  supplier?: number | string;
  /** Which page, from 0. */
  offset?: number;
}

// "partner" is the id of a membership, "relation" that of an agreement, "notice" that of a delivery.

/** The programme of resellers and suppliers. */
export const partnerService = {
  createReseller: (body: ResellerRequest) => post('/resellers/creates', { user: String(getUser()), ...body }),
  createSupplier: (body: SupplierRequest) =>
    post<{ matched_partners?: unknown }>('/suppliers/creates', { user: String(getUser()), ...body }),
  checkEligibility: () => get<{ isEligible: boolean }>(address`/resellers/${getUser()}/eligibility`),

  getPartner: (partner: number) => get<PartnerRecord>(address`/partners/${partner}`),
  editRegions: (partner: number, body: { regions: number[] }) =>
    ApiClient.patch(address`/partners/${partner}/regions`, body, getHeaders()),
  pauseReseller: (partner: number) => post(address`/pauses/${partner}/resellers`),
  unpauseReseller: (partner: number) => post(address`/unpauses/${partner}/resellers`),
  supplierDropout: (partner: number, body: { reason: string }) =>
    post(address`/suppliers/${partner}/dropouts`, body),
  resellerDropout: (partner: number, body: { reason: string }) =>
    post(address`/resellers/${partner}/dropouts`, body),
  openPartnerDispute: (partner: number, body: Farewell) =>
    post(address`/creates/${partner}/partners/disputes`, body),
  getResellerRelationSkus: (partner: number) => get<RelationSkuRecord[]>(address`/partners/${partner}/skus`),

  // The server wants the empty pairs too: "?&query=".
  getPartnerRelations: (partner: number, { status = [], query: text = '' }: RelationsAsked = {}) => {
    const states = status.map((one) => `&status[]=${one}`).join('');
    return get<PartnerRelationRecord[]>(
      address`/partners/${partner}/relations` + `?${states}&query=${encodeURIComponent(text)}`,
    );
  },
  approveSupplier: (relation: number) => post<PartnerRecord>(address`/approves/${relation}/relations`),
  rejectSupplier: (relation: number, body: { reason: string; feedback: string }) =>
    post<PartnerRecord>(address`/rejects/${relation}/relations`, body),
  signContract: (relation: number, partner: number, body: { personId: string }) =>
    post(address`/signs/${relation}/partners/${partner}/contracts`, body),
  endRelation: (relation: number, body: Farewell) =>
    post<PartnerRecord>(address`/ends/${relation}/relations`, body),
  requestResellerChange: (relation: number, body: Farewell) =>
    post(address`/changes/${relation}/resellers`, body),
  openDispute: (relation: number, body: Farewell) => post(address`/creates/${relation}/disputes`, body),

  createNoticeProposal: (relation: number, body: { quantity: string }) =>
    post(address`/partners/${relation}/notices/proposals`, body),
  createNoticeDispatched: (notice: number, body: Delivery) =>
    post(address`/marks/${notice}/partners/notices/dispatcheds`, body),
  approveNoticeProposal: (notice: number) => post(address`/approves/${notice}/partners/notices`),
  rejectNoticeProposal: (notice: number) => post(address`/rejects/${notice}/partners/notices`),

  /** The newest messages, or with the id of the oldest that is held the ones before it too. */
  getPartnerRelationsMessages: (relation: number, message?: number, pageSize = 10) =>
    get<{ messages: PartnerMessageRecord[]; hasNextPage: boolean }>(
      address`/partners/${relation}/relation/messages` +
        `?${message ? `messageId=${message}` : ''}&pageSize=${pageSize}`,
    ),
  getLastMessageDate: (relation: number) =>
    getQuietly<{ last_message_at: string | null }>(address`/partners/${relation}/relation/last/message`),
  /** Those after this moment, in UTC. */
  getLatestMessages: (relation: number, datetime: string) =>
    getQuietly<PartnerMessageRecord[]>(
      address`/partners/${relation}/relation/latest/messages` + query({ datetime }),
    ),
  postMessage: async (relation: number, { comment, attachment }: WrittenMessage) => {
    const form = new FormData();
    form.append('comment', comment);
    if (attachment)
      await addFile(form, 'attachment', { ...attachment, name: attachment.name || 'attachment' });
    return ApiClient.post<PartnerMessageRecord>(address`/partners/${relation}/messages`, form, getHeaders());
  },

  getTrainingVideos: () => get<TrainingProgressRecord>('/resellers/trainings/videos'),
  trainingVideoProgress: (body: TrainingStep) =>
    post<TrainingProgressRecord>('/resellers/trainings/videos', body),
  getTrainingQuestions: () => get<TrainingQuestionRecord[]>('/resellers/trainings/questions'),
  /** The place of the chosen option, for each question. */
  checkTrainingAnswers: (answers: number[]) =>
    post<TrainingEvaluationRecord>('/resellers/trainings/questions', { answers }),

  getPartnerResellerSales: (asked: SalesAsked) =>
    get<ResellerSalesPage>(`/partner/reseller/sales${query({ ...asked })}`),
  getPartnerResellerSalesDetails: (relation: number, month: number, year: number) =>
    get<ResellerSaleDetailsRecord>(
      address`/partners/${relation}/reseller/sales/details` + query({ month, year }),
    ),
  getSupplierSales: (partner: number, page = 1, limit = 10) =>
    get<SupplierSaleRecord[]>(address`/suppliers/${partner}/sales` + query({ page, limit })),
};
