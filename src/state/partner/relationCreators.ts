import { list, record } from '../core/body';
import { refusal } from '../core/failure';
import { creator } from '../core/request';
import * as f from './relationFamilies';
import { partnerService, type Delivery, type Farewell, type RelationsAsked } from './service';

/** Another question makes the answer to this one void. */
export const getPartnerRelations = creator(
  f.getPartnerRelations,
  (partnerId: number, asked: RelationsAsked = {}) => ({
    call: () => partnerService.getPartnerRelations(partnerId, asked),
    expect: 200,
    list: { append: false },
    done: (body) => ({
      payload: list(body, 'id', 'status', 'supplier', 'reseller', 'partner_notices', 'disputes'),
    }),
    errored: refusal,
  }),
);

export const approveSupplier = creator(f.approveSupplier, (relationId: number) => ({
  call: () => partnerService.approveSupplier(relationId),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id') }),
  errored: refusal,
}));

export const rejectSupplier = creator(
  f.rejectSupplier,
  (relationId: number, reasons: { reason: string; feedback: string }) => ({
    call: () => partnerService.rejectSupplier(relationId, reasons),
    expect: 200,
    done: (body) => ({ payload: record(body, 'id') }),
    errored: refusal,
  }),
);

/** `partnerId`: whoever signs. */
export const signContract = creator(
  f.signContract,
  (relationId: number, partnerId: number, body: { personId: string }) => ({
    call: () => partnerService.signContract(relationId, partnerId, body),
    expect: 200,
    errored: refusal,
  }),
);

export const endRelation = creator(f.endRelation, (relationId: number, farewell: Farewell) => ({
  call: () => partnerService.endRelation(relationId, farewell),
  expect: 200,
  done: (body) => ({ payload: record(body, 'id') }),
  errored: refusal,
}));

/** A supplier wants another reseller. */
export const requestResellerChange = creator(
  f.requestResellerChange,
  (relationId: number, body: Farewell) => ({
    call: () => partnerService.requestResellerChange(relationId, body),
    expect: 200,
    errored: refusal,
  }),
);

/** Asks the staff to end an agreement that is in force. */
export const openDispute = creator(f.openDispute, (relationId: number, body: Farewell) => ({
  call: () => partnerService.openDispute(relationId, body),
  expect: 200,
  errored: refusal,
}));

export const createNoticeProposal = creator(
  f.createNoticeProposal,
  (relationId: number, body: { quantity: string }) => ({
    call: () => partnerService.createNoticeProposal(relationId, body),
    expect: 200,
    errored: refusal,
  }),
);

export const createNoticeDispatched = creator(
  f.createNoticeDispatched,
  (noticeId: number, body: Delivery) => ({
    call: () => partnerService.createNoticeDispatched(noticeId, body),
    expect: 200,
    errored: refusal,
  }),
);

export const approveNoticeProposal = creator(f.approveNoticeProposal, (noticeId: number) => ({
  call: () => partnerService.approveNoticeProposal(noticeId),
  expect: 200,
  errored: refusal,
}));

export const rejectNoticeProposal = creator(f.rejectNoticeProposal, (noticeId: number) => ({
  call: () => partnerService.rejectNoticeProposal(noticeId),
  expect: 200,
  errored: refusal,
}));
