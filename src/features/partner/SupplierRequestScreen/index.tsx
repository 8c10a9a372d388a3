import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { approveSupplier } from '~/state/partner/relationCreators';
import { ZofText } from '~/ui/text';
import { DecisionPage } from '../shared/DecisionPage';
import { openResellerPanel } from '../shared/resellerPanel';
import { useSending } from '../shared/useSending';
import { SupplierReview } from './SupplierReview';

function Confirmation({ relation }: { relation: PartnerRelationRecord }) {
  const navigation = useNavigation();
  const { isSending, send, errorDialog } = useSending();
  const approve = () => send(approveSupplier(relation.id), () => openResellerPanel('initActive'));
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
      {errorDialog}
    </DecisionPage>
  );
}

/** A reseller looks at a supplier who was found for her, and takes or refuses her. */
export default function SupplierRequestScreen() {
  const { supplier: relation } = useParams<'SupplierRequestScreen'>();
  const [isAccepting, setAccepting] = useState(false);
  if (!relation) return null;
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
