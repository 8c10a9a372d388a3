import type { PartnerRelationRecord, PartnerStatus } from '~/base/records/partner';
import { ask, type Asked } from '../core/ask';
import { record } from '../core/body';
import type { Answer } from '../core/client';
import type { Deed } from '../core/deed';
import { upToDate } from '../core/now';
import { creator, type Asking } from '../core/request';
import type { AppState, AppStore } from '../store';
import { membershipNow, deliveryNow, readRelations, relationNow, relationsNow } from './now';
import * as f from './relationFamilies';
import { partnerService, type Delivery, type Farewell, type RelationsAsked } from './service';

/** If another request for agreements is sent before the response arrives, the response is dropped. */
export const getPartnerRelations = creator(
  f.getPartnerRelations,
  (partnerId: number, asked: RelationsAsked = {}) => ({
    call: upToDate(() => partnerService.getPartnerRelations(partnerId, asked)),
    expect: 200,
    list: { append: false },
    done: (body) => ({ payload: readRelations(body) }),
  }),
);

/**
 * Shared by all requests that change an agreement. After a success the agreements are loaded again, because the user
 * may have gone back to her panel before the response arrived: the panel would still show the old state.
 */
const step = {
  expect: 200,
  after: (dispatch: AppStore['dispatch']) => void dispatch(relationsNow()).catch(() => undefined),
};
/** The same for those that need nothing of the response. */
async function change(
  dispatch: AppStore['dispatch'],
  call: () => Promise<Answer<unknown>>,
  deed: Deed,
): Promise<Asked<true>> {
  const last = await ask(call, undefined, step.expect, deed);
  if (last.body) step.after(dispatch);
  return last;
}

type Relation = PartnerRelationRecord | undefined;
const isIn = (relation: Relation, ...wanted: PartnerStatus[]) =>
  !!relation && wanted.includes(relation.status);
const isOver = (relation: Relation) => !relation || isIn(relation, 'STATUS_FINISHED');

/** The agreement as it was loaded for the panel, before the request. */
const heldRelation = ({ partner }: AppState, id: number): Relation =>
  partner.partnerRelations.find((relation) => relation.id === id);

export const approveSupplier = creator(f.approveSupplier, (relationId: number) => ({
  ...step,
  call: () => partnerService.approveSupplier(relationId),
  deed: ({ dispatch }) => ({
    find: async () =>
      isIn(await dispatch(relationNow(relationId)), 'STATUS_PENDING_CONTRACT', 'STATUS_SIGNED') &&
      dispatch(membershipNow()),
  }),
  done: (body) => ({ payload: record(body, 'id') }),
}));

export const rejectSupplier = creator(
  f.rejectSupplier,
  (relationId: number, reasons: { reason: string; feedback: string }) => ({
    ...step,
    call: () => partnerService.rejectSupplier(relationId, reasons),
    deed: ({ dispatch }) => ({
      find: async () => isOver(await dispatch(relationNow(relationId))) && dispatch(membershipNow()),
    }),
    done: (body) => ({ payload: record(body, 'id') }),
  }),
);

/** `partnerId` is the id of the signing member. */
export const signContract =
  (relationId: number, partnerId: number, body: { personId: string }): Asking =>
  (dispatch) =>
    change(dispatch, () => partnerService.signContract(relationId, partnerId, body), {
      of: `signature of ${partnerId} for ${relationId}: ${body.personId}`,
      find: async () => {
        const relation = await dispatch(relationNow(relationId));
        return relation?.supplier.id === partnerId
          ? relation.signed_by_supplier
          : relation?.signed_by_reseller;
      },
    });

export const endRelation = creator(f.endRelation, (relationId: number, farewell: Farewell) => ({
  ...step,
  call: () => partnerService.endRelation(relationId, farewell),
  deed: ({ dispatch }) => ({
    find: async () => isOver(await dispatch(relationNow(relationId))) && dispatch(membershipNow()),
  }),
  done: (body) => ({ payload: record(body, 'id') }),
}));

/** A supplier asks for another reseller. */
export const requestResellerChange =
  (relationId: number, body: Farewell): Asking =>
  (dispatch, getState) => {
    // The request ends the agreement. If it had already ended before, nothing tells whether the request has
    // arrived: then the supplier can send it again.
    const wasOver = isIn(heldRelation(getState(), relationId), 'STATUS_FINISHED');
    return change(dispatch, () => partnerService.requestResellerChange(relationId, body), {
      of: `another reseller for ${relationId}: ${JSON.stringify(body)}`,
      find: async () => !wasOver && isOver(await dispatch(relationNow(relationId))),
    });
  };

/** Asks the staff to end an agreement that is in force. */
export const openDispute =
  (relationId: number, body: Farewell): Asking =>
  (dispatch, getState) => {
    const before = heldRelation(getState(), relationId)?.disputes.length ?? 0;
    return change(dispatch, () => partnerService.openDispute(relationId, body), {
      of: `dispute about ${relationId}: ${JSON.stringify(body)}`,
      find: async () => ((await dispatch(relationNow(relationId)))?.disputes.length ?? 0) > before,
    });
  };

/**
 * An agreement has only one open proposal at a time. So `of` leaves out the quantity: a second try with another
 * quantity is still the same proposal.
 */
export const createNoticeProposal =
  (relationId: number, body: { quantity: string }): Asking =>
  (dispatch) =>
    change(dispatch, () => partnerService.createNoticeProposal(relationId, body), {
      of: `propose garments ${relationId}`,
      find: async () => {
        const delivery = (await dispatch(relationNow(relationId)))?.partner_notices.at(-1);
        return !!delivery && !delivery.date_dispatched;
      },
    });

export const createNoticeDispatched =
  (deliveryId: number, body: Delivery): Asking =>
  (dispatch) =>
    change(dispatch, () => partnerService.createNoticeDispatched(deliveryId, body), {
      of: `report garments ${deliveryId}`,
      find: async () => !!(await dispatch(deliveryNow(deliveryId)))?.date_dispatched,
    });

export const approveNoticeProposal =
  (deliveryId: number): Asking =>
  (dispatch) =>
    change(dispatch, () => partnerService.approveNoticeProposal(deliveryId), {
      of: `garments received ${deliveryId}`,
      find: async () => (await dispatch(deliveryNow(deliveryId)))?.approved_by_reseller,
    });

/** The reseller says that she hasn't got the garments. The supplier then has to report the delivery again. */
export const rejectNoticeProposal =
  (deliveryId: number): Asking =>
  (dispatch) =>
    change(dispatch, () => partnerService.rejectNoticeProposal(deliveryId), {
      of: `garments not received ${deliveryId}`,
      find: async () => !(await dispatch(deliveryNow(deliveryId)))?.date_dispatched,
    });
