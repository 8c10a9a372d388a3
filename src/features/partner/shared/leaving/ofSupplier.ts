/*
 * Builds what a supplier sends when she leaves the programme or ends an agreement, along with the
 * page she sees afterwards. `leave` and `change` both check first whether the agreement is in
 * force: if it is, they hand over to `dispute`, otherwise they prepare the direct request. Each
 * returns a `Parting`, whose request `useParting` dispatches and whose `next` it shows.
 */
import { navigate } from '~/navigation/navigation';
import { supplierDropout } from '~/state/partner/creators';
import { openDispute, requestResellerChange } from '~/state/partner/relationCreators';
import type { Farewell } from '~/state/partner/service';
import { isInForce, type Bond, type Parting, type Way } from './ways';

const title = 'Terminar acuerdo con el revendedor';

/**
 * Called only when `isInForce` is true. That needs a relation with the status STATUS_SIGNED, so
 * `relation!` has a value here.
 */
const dispute = ({ relation }: Bond, farewell: Farewell): Parting => ({
  request: openDispute(relation!.id, farewell),
  goesToStaff: true,
  next: {
    title,
    text: 'Tenés acuerdos vigentes por lo que vamos a estar analizando tu caso para darte una respuesta en la brevedad.',
    onRead: () => navigate('SupplierPanelScreen'),
  },
});

const leave = (bond: Bond, farewell: Farewell): Parting =>
  isInForce(bond)
    ? dispute(bond, farewell)
    : {
        request: supplierDropout(bond.partner, { reason: farewell.reason }),
        goesToStaff: true,
        next: {
          title: 'Baja exitosa',
          text: 'Tu baja del programa fue gestionada. Si así lo deseás, podés volver a solicitar un revendedor.',
          onRead: () => navigate('Home'),
        },
      };

/**
 * Needs a bond with a relation even if nothing is in force, because the request takes its id.
 * `leave` works without one, since it uses the membership id.
 */
const change = (bond: Bond, farewell: Farewell): Parting =>
  isInForce(bond)
    ? dispute(bond, farewell)
    : {
        request: requestResellerChange(bond.relation!.id, farewell),
        goesToStaff: true,
        next: {
          title: 'Quiero otro revendedor',
          text: 'A la brevedad te conectaremos con otro revendedor',
          onRead: () => navigate('SupplierPanelScreen', { initActive: false, initFinished: true }),
        },
      };

const words = {
  title,
  question: 'Por qué motivo querés terminar el acuerdo?',
  invitation: 'Tu opinión es muy importante, especificá',
};

/** How a supplier leaves the programme, or a reseller. */
export const ofSupplier = {
  dropout: { ...words, reasonsOf: ({ motives }) => motives.supplier_dropout_motives, accept: leave },
  end: {
    ...words,
    reasonsOf: ({ motives }) => motives.supplier_motives,
    confirmation: {
      // Refusing sends a request too: it runs `leave`, which checks the bond again. With an
      // agreement in force, `leave` and `change` therefore open the same dispute.
      text: () =>
        'Querés que te asignemos un nuevo revendedor para seguir vendiendo tu ropa a través de ZAR EDU? O querés darte de baja del programa?',
      no: 'Quiero darme de baja',
      yes: 'Quiero otro revendedor',
      refuse: leave,
    },
    accept: change,
  },
} satisfies Record<string, Way>;
