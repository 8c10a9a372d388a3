/*
 * Runs the steps of the partner programme through testDeeds, from joining and training to
 * agreements, garments and leaving. Two kinds of setup recur. Deeds about an agreement mostly use
 * inAgreement, which finds one by status and builds the request from it. Deeds about the user's
 * own membership or region first dispatch accountNow, because those ids are then read from the
 * account details in the store. Each prepare step ends in a function that dispatches the request.
 */
import type { PartnerRelationRecord } from '~/base/records/partner';
import { agreementOf } from '~/testing/agreements';
import { bodyOf } from '~/testing/answers';
import { testDeeds } from '~/testing/deeds';
import { withServer } from '~/testing/server';
import { accountNow } from '../auth/now';
import { brandService } from '../brand/service';
import type { AnyRequest } from '../core/request';
import * as chat from '../partner/chatCreators';
import * as membership from '../partner/creators';
import * as relations from '../partner/relationCreators';
import { partnerService } from '../partner/service';
import { checkTrainingAnswers, trainingVideoProgress } from '../partner/trainingCreators';

const server = withServer();
const { sandbox, store } = server;
const { dispatch } = store;

/** Sends a request about the user's first agreement with this status. */
const inAgreement =
  (
    status: PartnerRelationRecord['status'],
    act: (relation: PartnerRelationRecord) => AnyRequest,
    expired = false,
  ) =>
  async () => {
    // The agreement is looked up and the request built during the preparation; the returned
    // function only dispatches it, so calling it twice sends the very same request. An `act` that
    // takes the first of partner_notices throws here, and not in the deed, if the agreement has
    // none. `expired` is passed on to the search: ending an agreement, asking for another reseller
    // and proposing garments set it to true, the others keep false.
    const request = act(await agreementOf(store, status, expired));
    return () => dispatch(request);
  };
/**
 * Shared by the three deeds that ask for an agreement to end or change, so they differ only in
 * their path and in the agreement they pick.
 */
const farewell = { reason: 'MOTIVE_RESELLER_OTHER', partnerFeedback: 'Me mudo' };
/**
 * A function, because the details belong to whoever is signed in when it is called. It throws for
 * an account without a partner, so it suits only members of the programme.
 */
const ownMembership = () => store.getState().auth.userDetails.partner!.id;
/**
 * Gives a single id, that of the region of the selling address; callers wrap it in an array, since
 * the requests take a list of regions. An account without a selling address makes it throw.
 */
const regionsOf = () => store.getState().auth.userDetails.selling_address!.region.id;

testDeeds(server, {
  'a reseller accepts a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/approves/*/relations' },
    prepare: inAgreement('STATUS_PENDING', ({ id }) => relations.approveSupplier(id)),
  },
  'a reseller refuses a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/rejects/*/relations' },
    prepare: inAgreement('STATUS_PENDING', ({ id }) =>
      relations.rejectSupplier(id, { reason: 'REJECT_OTHER', feedback: 'Me mudo' }),
    ),
  },
  'an agreement is signed': {
    as: 'supplier',
    call: { method: 'POST', path: '/signs/*/partners/*/contracts' },
    prepare: async () => {
      // inAgreement does not fit here: the signature also needs the person id, which takes a
      // second read for the supplier found in the agreement.
      const { id, supplier } = await agreementOf(store, 'STATUS_PENDING_CONTRACT');
      const { person_id: personId } = await bodyOf(partnerService.getPartner(supplier.id));
      // Both ids go into the path, first that of the agreement and then that of the supplier.
      return () => dispatch(relations.signContract(id, supplier.id, { personId: personId! }));
    },
  },
  'an agreement is ended': {
    as: 'reseller',
    call: { method: 'POST', path: '/ends/*/relations' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.endRelation(id, farewell), true),
  },
  'a supplier asks for another reseller': {
    as: 'supplier',
    call: { method: 'POST', path: '/changes/*/resellers' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.requestResellerChange(id, farewell), true),
  },
  'the staff are asked to end an agreement': {
    as: 'supplier',
    call: { method: 'POST', path: '/creates/*/disputes' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.openDispute(id, farewell)),
  },
  'garments are proposed': {
    as: 'supplier',
    call: { method: 'POST', path: '/partners/*/notices/proposals' },
    prepare: inAgreement(
      'STATUS_SIGNED',
      ({ id }) => relations.createNoticeProposal(id, { quantity: '5' }),
      true,
    ),
  },
  'garments are reported': {
    as: 'supplier',
    call: { method: 'POST', path: '/marks/*/partners/notices/dispatcheds' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.createNoticeDispatched(notice!.id, { date: '2024-03-05', quantity: '5' }),
    ),
  },
  'garments are received': {
    as: 'reseller',
    call: { method: 'POST', path: '/approves/*/partners/notices' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.approveNoticeProposal(notice!.id),
    ),
  },
  'garments were not received': {
    as: 'reseller',
    call: { method: 'POST', path: '/rejects/*/partners/notices' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.rejectNoticeProposal(notice!.id),
    ),
  },
  'the two of an agreement write to each other': {
    as: 'supplier',
    call: { method: 'POST', path: '/partners/*/messages' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) =>
      chat.postPartnerMessage(id, { comment: 'Llevo dos bolsas' }),
    ),
    repeats: true,
  },
  'somebody asks for a reseller': {
    as: 'seller',
    call: { method: 'POST', path: '/suppliers/creates' },
    prepare: async () => {
      // regionsOf reads the account details from the store, so they are brought up to date first.
      // The other deeds that use the user's own ids begin the same way.
      await dispatch(accountNow());
      const [brand] = await bodyOf(brandService.getBrands());
      const request = {
        partnerRegions: [regionsOf()],
        supplierSubcategories: [],
        supplierBrands: [{ brand: brand!.id, stock: 20 }],
      };
      return () => dispatch(membership.createSupplier(request));
    },
  },
  'somebody wants to be a reseller': {
    as: 'reseller-eligible',
    call: { method: 'POST', path: '/resellers/creates' },
    prepare: async () => {
      // This user is not a member yet, so only the region is taken from the account and no
      // membership id is needed.
      await dispatch(accountNow());
      const request = { partnerRegions: [regionsOf()], resellerStock: 50 };
      return () => dispatch(membership.createReseller(request));
    },
  },
  'a video of the training was watched': {
    as: 'reseller-training',
    call: { method: 'POST', path: '/resellers/trainings/videos' },
    // Needs no lookup: the step is described by the index of the video, counted from 0, and the
    // direction.
    prepare: async () => () => dispatch(trainingVideoProgress({ index: 0, advance: 'next' })),
  },
  'the questions about the training are answered': {
    as: 'reseller-trained',
    call: { method: 'POST', path: '/resellers/trainings/questions' },
    prepare: async () => {
      // The right answers come from the sandbox itself, so this test does not break when the
      // questions change. The cast is needed because the result of control is not typed as a list
      // of numbers.
      const answers = (await sandbox.control('GET', '/trainings/answers')) as number[];
      return () => dispatch(checkTrainingAnswers(answers));
    },
  },
  'the questions about the training are answered wrongly': {
    as: 'reseller-trained',
    call: { method: 'POST', path: '/resellers/trainings/questions' },
    // The same call as above with a fixed list in place of the right answers. It counts as wrong
    // only as long as the sandbox's own answers differ from 0, 1, 0.
    prepare: async () => () => dispatch(checkTrainingAnswers([0, 1, 0])),
  },
  'a supplier leaves the programme': {
    as: 'supplier-waiting',
    call: { method: 'POST', path: '/suppliers/*/dropouts' },
    prepare: async () => {
      await dispatch(accountNow());
      // The membership id is read now and not in the returned function, so the request keeps it
      // even if the account details change once the user has left.
      const request = membership.supplierDropout(ownMembership(), { reason: 'MOTIVE_SUPPLIER_OTHER' });
      return () => dispatch(request);
    },
  },
  'a reseller leaves the programme': {
    as: 'reseller-waiting',
    call: { method: 'POST', path: '/resellers/*/dropouts' },
    prepare: async () => {
      await dispatch(accountNow());
      // The counterpart for resellers: another path and another motive, but the id is taken in the
      // same way, before the deed.
      const request = membership.resellerDropout(ownMembership(), { reason: 'MOTIVE_RESELLER_OTHER' });
      return () => dispatch(request);
    },
  },
  'a reseller wants no more suppliers': {
    as: 'reseller',
    call: { method: 'POST', path: '/pauses/*/resellers' },
    prepare: async () => {
      await dispatch(accountNow());
      // Unlike in the two dropouts, the membership id is read again at each call, so the details
      // must still hold a partner when the function runs.
      return () => dispatch(membership.pauseReseller(ownMembership()));
    },
  },
  'a reseller wants suppliers again': {
    as: 'reseller-paused',
    call: { method: 'POST', path: '/unpauses/*/resellers' },
    prepare: async () => {
      await dispatch(accountNow());
      // Needs an account that is paused already, which is why it is not the reseller of the entry
      // above.
      return () => dispatch(membership.unpauseReseller(ownMembership()));
    },
  },
  'a member of the programme changes her regions': {
    as: 'reseller',
    call: { method: 'PATCH', path: '/partners/*/regions' },
    prepare: async () => {
      await dispatch(accountNow());
      // The list consists of one region, that of the user's own selling address, read when the
      // function is called.
      return () => dispatch(membership.editPartnerRegions(ownMembership(), { regions: [regionsOf()] }));
    },
  },
});
