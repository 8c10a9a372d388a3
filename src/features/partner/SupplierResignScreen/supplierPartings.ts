import { navigate } from '~/navigation/navigation';
import type { Asking } from '~/state/core/request';
import { openPartnerDispute, supplierDropout } from '~/state/partner/creators';
import { openDispute, requestResellerChange } from '~/state/partner/relationCreators';
import type { Farewell } from '~/state/partner/service';
import { bindingOf, isInForce, type Bond, type Parting, type Way } from '../shared/leaving/ways';

const title = 'Terminar acuerdo con el revendedor';

const dispute = (request: Asking): Parting => ({
  request,
  goesToStaff: true,
  next: {
    title,
    text: 'Tenés acuerdos vigentes por lo que vamos a estar analizando tu caso para darte una respuesta en la brevedad.',
    onRead: () => navigate('SupplierPanelScreen'),
  },
});

/**
 * While an agreement binds her, the staff decide. If she comes from the card of another one, they are asked to let her
 * leave: a dispute about the agreement that binds her would end it because of what she says about somebody else.
 */
async function leave(bond: Bond, farewell: Farewell): Promise<Parting | undefined> {
  const binding = await bindingOf(bond);
  if (binding === undefined) return undefined;
  const isOwn = binding?.id === bond.relation?.id;
  return binding
    ? dispute(isOwn ? openDispute(binding.id, farewell) : openPartnerDispute(bond.partner, farewell))
    : {
        request: supplierDropout(bond.partner, { reason: farewell.reason }),
        goesToStaff: true,
        next: {
          title: 'Baja exitosa',
          text: 'Tu baja del programa fue gestionada. Si así lo deseás, podés volver a solicitar un revendedor.',
          onRead: () => navigate('Home'),
        },
      };
}

const change = (bond: Bond, farewell: Farewell): Parting =>
  isInForce(bond)
    ? dispute(openDispute(bond.relation!.id, farewell))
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

/** What `SupplierResignScreen` says and sends in each case. */
export const supplierPartings = {
  dropout: { ...words, reasonsOf: ({ motives }) => motives.supplier_dropout_motives, accept: leave },
  end: {
    ...words,
    reasonsOf: ({ motives }) => motives.supplier_motives,
    confirmation: {
      text: () =>
        'Querés que te asignemos un nuevo revendedor para seguir vendiendo tu ropa a través de ZAR EDU? O querés darte de baja del programa?',
      no: 'Quiero darme de baja',
      yes: 'Quiero otro revendedor',
      refuse: leave,
    },
    accept: change,
  },
  /** The last agreement is over, and the supplier has to ask for another reseller herself. */
  again: {
    ...words,
    title: 'Quiero otro revendedor',
    question: 'Por qué motivo terminó tu último acuerdo?',
    reasonsOf: ({ motives }) => motives.supplier_motives,
    accept: change,
  },
} satisfies Record<string, Way>;
