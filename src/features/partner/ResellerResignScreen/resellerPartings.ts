/*
 * Maps each way of parting to its texts, its list of reasons and an `accept` function. `accept`
 * takes the bond and the user's farewell and returns a `Parting`: the request to send and what
 * comes next, either a function to run or a message whose `onRead` navigates. `end` and `leave`
 * choose between a direct request and a dispute, and `leave` has to ask for the agreements first,
 * so it is asynchronous.
 */
import { navigate } from '~/navigation/navigation';
import { openPartnerDispute, resellerDropout } from '~/state/partner/creators';
import { endRelation, openDispute, rejectSupplier } from '~/state/partner/relationCreators';
import type { Farewell } from '~/state/partner/service';
import { bindingOf, isInForce, type Bond, type Parting, type Way } from '../shared/leaving/ways';
import { openResellerPanel } from '../shared/resellerPanel';

const openActive = () => openResellerPanel('initActive');

/**
 * Needs a bond with a relation, as the `!` takes for granted. `partnerFeedback` is renamed because
 * this request expects the text under `feedback`.
 */
const reject = ({ relation }: Bond, { reason, partnerFeedback: feedback }: Farewell): Parting => ({
  request: rejectSupplier(relation!.id, { reason, feedback }),
  // A function instead of a message: the user goes straight back to the panel without a dialog.
  next: () => openResellerPanel('initPending'),
});

/**
 * While the agreement is in force the user can't end it herself, so a dispute is opened and the
 * message only promises an answer. Otherwise the relation is ended at once. Both branches need
 * `bond.relation`.
 */
const end = (bond: Bond, farewell: Farewell): Parting =>
  isInForce(bond)
    ? {
        request: openDispute(bond.relation!.id, farewell),
        goesToStaff: true,
        next: {
          title: 'UPS! Tenés un acuerdo activo',
          text: 'El acuerdo con este vendedor se encuentra vigente por lo que vamos a estar analizando tu caso para darte una respuesta en la brevedad.',
          onRead: openActive,
        },
      }
    : {
        request: endRelation(bond.relation!.id, farewell),
        next: {
          title: 'Acuerdo finalizado',
          text: 'El acuerdo con el vendedor finalizó de manera exitosa.',
          onRead: () => openResellerPanel('initFinished'),
        },
      };

/**
 * Leaving is immediate only for a reseller whom no agreement binds; otherwise it becomes a dispute
 * about the partner as a whole, not about one relation.
 */
async function leave(bond: Bond, farewell: Farewell): Promise<Parting | undefined> {
  const binding = await bindingOf(bond);
  // `undefined` is not the same as `false`: it means that the answer is not known, for example
  // because the agreements failed to load. Treating it as `false` would send a dropout for a
  // reseller who may still be bound.
  if (binding === undefined) return undefined;
  return binding
    ? {
        request: openPartnerDispute(bond.partner, farewell),
        goesToStaff: true,
        next: {
          title: 'Solicitud pendiente',
          text: 'Estamos analizando tu caso para darte una respuesta a la brevedad.',
          onRead: openActive,
        },
      }
    : {
        request: resellerDropout(bond.partner, { reason: farewell.reason }),
        goesToStaff: true,
        next: {
          title: 'Baja exitosa',
          text: 'Tu baja fue gestionada. Si así lo deseas, podés volver a aplicar al programa de reventa!.',
          onRead: () => navigate('Home'),
        },
      };
}

/**
 * `as const` keeps `keyboard` as the literal 'default'. As a plain string it would lose that type
 * when it is spread into the entries below.
 */
const words = { invitation: 'Tu feedback es muy importante, especificá:', keyboard: 'default' } as const;

/** What `ResellerResignScreen` says and sends for each value of its param `type`. */
export const resellerPartings = {
  dropout: {
    ...words,
    title: 'Estás solicitando la baja del programa ZAR EDU',
    question: 'Por qué motivo querés darte de baja',
    // Each entry reads its own list of reasons, so the codes that are sent differ between the ways
    // even where the labels are alike.
    reasonsOf: ({ motives }) => motives.reseller_dropout_motives,
    accept: leave,
  },
  reject: {
    ...words,
    title: 'Rechazar vendedor',
    question: 'Por qué motivo vas a rechazar al vendedor',
    reasonsOf: ({ relations }) => relations.reject_reasons,
    accept: reject,
  },
  end: {
    ...words,
    title: 'Terminar acuerdo con el vendedor',
    question: 'Por qué motivo querés terminar el acuerdo?',
    // This is the only entry with a `confirmation`, so ending an agreement takes one more step
    // than the other two.
    reasonsOf: ({ motives }) => motives.reseller_motives,
    confirmation: {
      // `reason` is the label that the user picked, such as 'Otro', not the code that is sent.
      text: (reason) =>
        `Estás segura que querés dar de baja el acuerdo con el vendedor con motivo '${reason}'?`,
      no: 'Cancelar',
      yes: 'Aceptar',
    },
    accept: end,
  },
} satisfies Record<string, Way>;
