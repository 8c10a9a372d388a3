/*
 * Asks the reseller whether she received the garments that a supplier reported, and sends her
 * answer. The agreement and the delivery come as navigation parameters, so nothing is loaded here.
 * Both buttons share one path: send the request, then open her panel on the active agreements.
 */
import { StyleSheet } from 'react-native';
import { formatDate } from '~/base/dates';
import { useSending } from '~/blocks/sending/useSending';
import { useParams } from '~/navigation/useParams';
import { approveNoticeProposal, rejectNoticeProposal } from '~/state/partner/relationCreators';
import { ZofBoldText, ZofText } from '~/ui/text';
import { DecisionPage } from '../shared/DecisionPage';
import { openResellerPanel } from '../shared/resellerPanel';

/** Lets a reseller confirm, or deny, that she has received the garments that the supplier reported. */
export default function ResellerProposalScreen() {
  const { relation, notice: delivery } = useParams<'ResellerProposalScreen'>();
  const { isSending, send } = useSending();
  // Returns a press handler, so calling it during rendering sends nothing; the request is created
  // on the press. The panel opens from `onDone`, and `isSending` tells the page that an answer is
  // under way.
  const answer = (request: typeof approveNoticeProposal | typeof rejectNoticeProposal) => () =>
    send('enviar tu respuesta', request(delivery.id), { onDone: () => openResellerPanel('initActive') });
  return (
    <DecisionPage
      title="Aprobar recepción de prendas"
      isSending={isSending}
      no={{ text: 'Rechazar', onPress: answer(rejectNoticeProposal) }}
      yes={{ text: 'Aceptar', onPress: answer(approveNoticeProposal) }}
    >
      <ZofText style={styles.text}>
        El vendedor {relation.supplier.user.username} indicó que te entregó{' '}
        <ZofBoldText>{delivery.quantity}</ZofBoldText> prendas el {formatDate(delivery.date_dispatched)}
      </ZofText>
    </DecisionPage>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 24, textAlign: 'center' } });
