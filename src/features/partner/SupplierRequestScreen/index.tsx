/*
 * Shows a pending supplier to the reseller and, after "Aceptar", swaps in a confirmation within
 * the same route. The route parameter is called `supplier` but holds the whole relation, whose id
 * the request needs. Refusing navigates to the resign screen, while accepting sends
 * `approveSupplier` from the confirmation and opens the reseller panel when it is done. After a
 * failure the store is consulted to tell a missed deadline from any other error.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { approveSupplier } from '~/state/partner/relationCreators';
import type { AppState } from '~/state/store';
import { ZofText } from '~/ui/text';
import { DecisionPage } from '../shared/DecisionPage';
import { openResellerPanel } from '../shared/resellerPanel';
import { SupplierReview } from './SupplierReview';

const tooLate = {
  title: 'Se terminó el plazo',
  message: 'Tenías 5 días para aceptar a este vendedor. Te vamos a avisar cuando te conectemos con otro.',
  isFinal: true,
  onRead: () => openResellerPanel('initPending'),
};

function Confirmation({ relation }: { relation: PartnerRelationRecord }) {
  const navigation = useNavigation();
  // The store itself is taken instead of a selector, because `isGone` runs after the request has
  // failed and must read the list as it is then, not as it was at the last render.
  const store = useStore<AppState>();
  const { isSending, send } = useSending();
  /** After a failure the agreements were loaded again. If this one is gone, the time to accept it is over. */
  const isGone = () => store.getState().partner.partnerRelations.every(({ id }) => id !== relation.id);
  const approve = () =>
    send('aceptar al vendedor', approveSupplier(relation.id), {
      onDone: () => openResellerPanel('initActive'),
      // `every` is also true for an empty list, so a reseller who has no agreements left gets
      // `tooLate` as well.
      failure: () => (isGone() ? tooLate : undefined),
    });
  return (
    <DecisionPage
      title="Aceptar vendedor"
      isSending={isSending}
      no={{ text: 'Cancelar', onPress: () => navigation.goBack() }}
      yes={{ text: 'Aceptar', onPress: approve }}
    >
      <ZofText style={styles.text}>
        Al aceptar, estás accediendo a ser revendedor del usuario {relation.supplier.user.username}
      </ZofText>
    </DecisionPage>
  );
}

/** Lets a reseller accept or refuse a supplier who was assigned to her. */
export default function SupplierRequestScreen() {
  const { supplier: relation } = useParams<'SupplierRequestScreen'>();
  // Nothing sets this back to false: "Cancelar" in the confirmation goes back in the navigation,
  // which leaves the whole screen and not just this step.
  const [isAccepting, setAccepting] = useState(false);
  if (isAccepting) return <Confirmation relation={relation} />;
  return (
    <DecisionPage
      title="Vendedor pendiente de aprobación"
      no={{ text: 'Rechazar', onPress: () => navigate('ResellerResignScreen', { type: 'reject', relation }) }}
      yes={{ text: 'Aceptar', onPress: () => setAccepting(true) }}
    >
      <SupplierReview supplier={relation.supplier} />
    </DecisionPage>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 24, textAlign: 'center' } });
