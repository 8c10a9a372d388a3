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
import { member } from '../core/member';
import { getUser } from '../core/session';

export interface SupplierRequest {
  partnerRegions: number[];
  supplierSubcategories: string[];
  supplierBrands: { stock: number; brand: number }[];
}
export interface ResellerRequest {
  partnerRegions: number[];
  resellerStock: number;
}
/** Filters the agreements of a member. Without `status` the response has those of every status. */
export interface RelationsAsked {
  status?: PartnerStatus[];
  query?: string;
}
/** Why a member ends an agreement or leaves the programme. `reason` is a code from the server's settings. */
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
  /** May be empty if there is an attachment. */
  comment: string;
  attachment?: PickedFile;
}
/** "next" marks the video at `index` as watched. "back" returns to the video at `index`. */
export interface TrainingStep {
  index: number;
  advance: 'next' | 'back';
}
export interface SalesAsked {
  /** Two digits, as in "03". Needs `year` too. */
  month?: string;
  year?: string;
  /** The id of the supplier's membership. */
  supplier?: number | string;
  /** The number of the page. The first one is 0. */
  offset?: number;
}

/** Not made with `formData`, because that would leave out an empty comment. */
async function messageForm({ comment, attachment }: WrittenMessage): Promise<FormData> {
  const form = new FormData();
  form.append('comment', comment);
  if (attachment) await addFile(form, 'attachment', { ...attachment, name: attachment.name || 'attachment' });
  return form;
}

// "partner" is the id of a membership, "relation" that of an agreement. The server calls a delivery a notice.

/** The programme of resellers and suppliers. */
export const partnerService = {
  createReseller: (body: ResellerRequest) =>
    member.post('/resellers/creates', { user: String(getUser()), ...body }),
  createSupplier: (body: SupplierRequest) =>
    member.post<{ matched_partners?: unknown }>('/suppliers/creates', { user: String(getUser()), ...body }),
  checkEligibility: () => member.get<{ isEligible: boolean }>(address`/resellers/${getUser()}/eligibility`),

  getPartner: (partner: number) => member.get<PartnerRecord>(address`/partners/${partner}`),
  editRegions: (partner: number, body: { regions: number[] }) =>
    member.patch(address`/partners/${partner}/regions`, body),
  pauseReseller: (partner: number) => member.post(address`/pauses/${partner}/resellers`, {}),
  unpauseReseller: (partner: number) => member.post(address`/unpauses/${partner}/resellers`, {}),
  supplierDropout: (partner: number, body: { reason: string }) =>
    member.post(address`/suppliers/${partner}/dropouts`, body),
  resellerDropout: (partner: number, body: { reason: string }) =>
    member.post(address`/resellers/${partner}/dropouts`, body),
  openPartnerDispute: (partner: number, body: Farewell) =>
    member.post(address`/creates/${partner}/partners/disputes`, body),
  getResellerRelationSkus: (partner: number) =>
    member.get<RelationSkuRecord[]>(address`/partners/${partner}/skus`),

  // The server needs `query` even if it is empty, as in "?&query=".
  getPartnerRelations: (partner: number, { status = [], query: text = '' }: RelationsAsked = {}) => {
    const states = status.map((one) => `&status[]=${one}`).join('');
    return member.get<PartnerRelationRecord[]>(
      address`/partners/${partner}/relations` + `?${states}&query=${encodeURIComponent(text)}`,
    );
  },
  approveSupplier: (relation: number) =>
    member.post<PartnerRecord>(address`/approves/${relation}/relations`, {}),
  rejectSupplier: (relation: number, body: { reason: string; feedback: string }) =>
    member.post<PartnerRecord>(address`/rejects/${relation}/relations`, body),
  signContract: (relation: number, partner: number, body: { personId: string }) =>
    member.post(address`/signs/${relation}/partners/${partner}/contracts`, body),
  endRelation: (relation: number, body: Farewell) =>
    member.post<PartnerRecord>(address`/ends/${relation}/relations`, body),
  requestResellerChange: (relation: number, body: Farewell) =>
    member.post(address`/changes/${relation}/resellers`, body),
  openDispute: (relation: number, body: Farewell) =>
    member.post(address`/creates/${relation}/disputes`, body),

  createNoticeProposal: (relation: number, body: { quantity: string }) =>
    member.post(address`/partners/${relation}/notices/proposals`, body),
  createNoticeDispatched: (delivery: number, body: Delivery) =>
    member.post(address`/marks/${delivery}/partners/notices/dispatcheds`, body),
  approveNoticeProposal: (delivery: number) =>
    member.post(address`/approves/${delivery}/partners/notices`, {}),
  rejectNoticeProposal: (delivery: number) => member.post(address`/rejects/${delivery}/partners/notices`, {}),

  /** Returns the newest messages. If `message` is the id of the oldest loaded one, also the page before it. */
  getPartnerRelationsMessages: (relation: number, message?: number, pageSize = 10) =>
    member.get<{ messages: PartnerMessageRecord[]; hasNextPage: boolean }>(
      address`/partners/${relation}/relation/messages` +
        `?${message ? `messageId=${message}` : ''}&pageSize=${pageSize}`,
    ),
  getLastMessageDate: (relation: number) =>
    member.get<{ last_message_at: string | null }>(address`/partners/${relation}/relation/last/message`, {
      quiet: true,
    }),
  /** Returns the messages after `datetime`, which is in UTC. */
  getLatestMessages: (relation: number, datetime: string) =>
    member.get<PartnerMessageRecord[]>(
      address`/partners/${relation}/relation/latest/messages` + query({ datetime }),
      { quiet: true },
    ),
  postMessage: (relation: number, message: WrittenMessage) =>
    member.post<PartnerMessageRecord>(address`/partners/${relation}/messages`, messageForm(message)),

  getTrainingVideos: () => member.get<TrainingProgressRecord>('/resellers/trainings/videos'),
  trainingVideoProgress: (body: TrainingStep) =>
    member.post<TrainingProgressRecord>('/resellers/trainings/videos', body),
  getTrainingQuestions: () => member.get<TrainingQuestionRecord[]>('/resellers/trainings/questions'),
  /** `answers` has the index of the chosen option for each question. */
  checkTrainingAnswers: (answers: number[]) =>
    member.post<TrainingEvaluationRecord>('/resellers/trainings/questions', { answers }),

  getPartnerResellerSales: (asked: SalesAsked) =>
    member.get<ResellerSalesPage>(`/partner/reseller/sales${query({ ...asked })}`),
  getPartnerResellerSalesDetails: (relation: number, month: number, year: number) =>
    member.get<ResellerSaleDetailsRecord>(
      address`/partners/${relation}/reseller/sales/details` + query({ month, year }),
    ),
  getSupplierSales: (partner: number, page = 1, limit = 10) =>
    member.get<SupplierSaleRecord[]>(address`/suppliers/${partner}/sales` + query({ page, limit })),
};
