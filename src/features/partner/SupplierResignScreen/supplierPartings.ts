import { navigate } from '~/navigation/navigation';
import { supplierDropout } from '~/state/partner/creators';
import { openDispute, requestResellerChange } from '~/state/partner/relationCreators';
import type { Farewell } from '~/state/partner/service';
import { bindingOf, isInForce, type Bond, type Parting, type Way } from '../shared/leaving/ways';

const title = 'Terminar acuerdo con el revendedor';

const dispute = (relationId: number, farewell: Farewell): Parting => ({
  request: openDispute(relationId, farewell),
  goesToStaff: true,
  next: {
    title,
    text: 'Tenés acuerdos vigentes por lo que vamos a estar analizando tu caso para darte una respuesta en la brevedad.',
    onRead: () => navigate('SupplierPanelScreen'),
  },
});

async function leave(bond: Bond, farewell: Farewell): Promise<Parting | undefined> {
  const binding = await bindingOf(bond);
  if (binding === undefined) return undefined;
  return binding
    ? dispute(binding.id, farewell)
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
    ? dispute(bond.relation!.id, farewell)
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
