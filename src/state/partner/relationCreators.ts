import type { PartnerRelationRecord, PartnerStatus } from '~/base/records/partner';
import { record } from '../core/body';
import { creator } from '../core/request';
import type { AppState, AppStore } from '../store';
import { membershipNow, deliveryNow, readRelations, relationNow, relationsNow } from './now';
import * as f from './relationFamilies';
import { partnerService, type Delivery, type Farewell, type RelationsAsked } from './service';

/** Another question makes the answer to this one void. */
export const getPartnerRelations = creator(
  f.getPartnerRelations,
  (partnerId: number, asked: RelationsAsked = {}) => ({
    call: () => partnerService.getPartnerRelations(partnerId, asked),
    expect: 200,
    list: { append: false },
    done: (body) => ({ payload: readRelations(body) }),
  }),
);

/** What every step in an agreement shares: who has left its page meanwhile finds the new state on the one below. */
const step = {
  expect: 200,
  after: (dispatch: AppStore['dispatch']) => void dispatch(relationsNow()).catch(() => undefined),
};

type Relation = PartnerRelationRecord | undefined;
const isIn = (relation: Relation, ...wanted: PartnerStatus[]) =>
  !!relation && wanted.includes(relation.status);
const isOver = (relation: Relation) => !relation || isIn(relation, 'STATUS_FINISHED');

/** As the panel has shown it. */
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

/** `partnerId`: whoever signs. */
export const signContract = creator(
  f.signContract,
  (relationId: number, partnerId: number, body: { personId: string }) => ({
    ...step,
    call: () => partnerService.signContract(relationId, partnerId, body),
    deed: ({ dispatch }) => ({
      find: async () => {
        const relation = await dispatch(relationNow(relationId));
        return relation?.supplier.id === partnerId
          ? relation.signed_by_supplier
          : relation?.signed_by_reseller;
      },
    }),
  }),
);

export const endRelation = creator(f.endRelation, (relationId: number, farewell: Farewell) => ({
  ...step,
  call: () => partnerService.endRelation(relationId, farewell),
  deed: ({ dispatch }) => ({
    find: async () => isOver(await dispatch(relationNow(relationId))) && dispatch(membershipNow()),
  }),
  done: (body) => ({ payload: record(body, 'id') }),
}));

/** A supplier wants another reseller. */
export const requestResellerChange = creator(
  f.requestResellerChange,
  (relationId: number, body: Farewell) => ({
    ...step,
    call: () => partnerService.requestResellerChange(relationId, body),
    deed: ({ dispatch, getState }) => {
      // Of one that had ended before nothing tells; there it can be asked for again.
      const wasOver = isIn(heldRelation(getState(), relationId), 'STATUS_FINISHED');
      return { find: async () => !wasOver && isOver(await dispatch(relationNow(relationId))) };
    },
  }),
);

/** Asks the staff to end an agreement that is in force. */
export const openDispute = creator(f.openDispute, (relationId: number, body: Farewell) => ({
  ...step,
  call: () => partnerService.openDispute(relationId, body),
  deed: ({ dispatch, getState }) => {
    const before = heldRelation(getState(), relationId)?.disputes.length ?? 0;
    return {
      find: async () => ((await dispatch(relationNow(relationId)))?.disputes.length ?? 0) > before,
    };
  },
}));

/** There is one at a time: whatever number it says, it is the same proposal. */
export const createNoticeProposal = creator(
  f.createNoticeProposal,
  (relationId: number, body: { quantity: string }) => ({
    ...step,
    call: () => partnerService.createNoticeProposal(relationId, body),
    deed: ({ dispatch }) => ({
      of: `propose garments ${relationId}`,
      find: async () => {
        const delivery = (await dispatch(relationNow(relationId)))?.partner_notices.at(-1);
        return !!delivery && !delivery.date_dispatched;
      },
    }),
  }),
);

export const createNoticeDispatched = creator(
  f.createNoticeDispatched,
  (deliveryId: number, body: Delivery) => ({
    ...step,
    call: () => partnerService.createNoticeDispatched(deliveryId, body),
    deed: ({ dispatch }) => ({
      of: `report garments ${deliveryId}`,
      find: async () => !!(await dispatch(deliveryNow(deliveryId)))?.date_dispatched,
    }),
  }),
);

export const approveNoticeProposal = creator(f.approveNoticeProposal, (deliveryId: number) => ({
  ...step,
  call: () => partnerService.approveNoticeProposal(deliveryId),
  deed: ({ dispatch }) => ({
    find: async () => (await dispatch(deliveryNow(deliveryId)))?.approved_by_reseller,
  }),
}));

/** The supplier has to report it anew. */
export const rejectNoticeProposal = creator(f.rejectNoticeProposal, (deliveryId: number) => ({
  ...step,
  call: () => partnerService.rejectNoticeProposal(deliveryId),
  deed: ({ dispatch }) => ({
    find: async () => !(await dispatch(deliveryNow(deliveryId)))?.date_dispatched,
  }),
}));
