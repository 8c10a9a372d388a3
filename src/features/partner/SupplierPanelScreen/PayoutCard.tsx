/*
 * Shows the supplier's payout accounts in a folding card and leads to the page where she changes
 * them. `PayoutCard` dispatches the request, but what it displays comes from the auth state, so a
 * change there shows up at once. `Payouts` then picks the sections to show.
 */
import { StyleSheet, View } from 'react-native';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { getPayoutMethods } from '~/state/auth/accountCreators';
import type { AuthState } from '~/state/auth/state';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { Ready } from '~/ui/layout/Ready';
import { ZofMediumText, ZofText } from '~/ui/text';
import { FoldingCard } from '../shared/panel/FoldingCard';
import { YellowButton } from '../shared/YellowButton';

interface PayoutProps {
  title: string;
  lines: (string | null | undefined)[];
}

/**
 * Empty, null and undefined lines are left out, so a missing email or bank name leaves no gap.
 */
const Payout = ({ title, lines }: PayoutProps) => (
  <View style={styles.payout}>
    <ZofMediumText fontSize={15}>{title}</ZofMediumText>
    {lines.map(
      (line, index) =>
        !!line && (
          <ZofText key={index} fontSize={14}>
            {line}
          </ZofText>
        ),
    )}
  </View>
);

function Payouts({
  paymentAccountBank: bank,
  paymentAccountMercadopago: gateway,
}: AuthState['paymentMethods']) {
  // An account counts only if it has a name. With neither, the invitation to choose a method
  // appears and the button reads AÑADIR instead of CAMBIAR.
  const hasAny = !!(bank?.name || gateway?.name);
  return (
    <>
      {!!bank?.name && (
        <Payout
          title="Transferencia bancaria"
          lines={[bank.name, `CUIT: ${bank.person_id}`, bank.bank, `CBU: ${bank.account_number}`]}
        />
      )}
      {!!gateway?.name && (
        <Payout title="Mercado Pago" lines={[gateway.name, gateway.email, `CUIT: ${gateway.person_id}`]} />
      )}
      {!hasAny && (
        <Payout
          title="CÓMO QUERÉS COBRAR?"
          lines={['Elegí un medio a través del cual querés recibir el dinero de tus ventas']}
        />
      )}
      <YellowButton text={hasAny ? 'CAMBIAR' : 'AÑADIR'} onPress={() => navigate('PaymentMethods')} />
    </>
  );
}

/** The accounts to which the supplier's money can be sent. */
export function PayoutCard() {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ auth }) => auth.paymentMethods);
  const asked = useAnswer('own', async () => {
    const last = await dispatch(getPayoutMethods());
    // A failed request gives undefined instead of false, so that it doesn't pass for an answer.
    return getPayoutMethods.done.match(last) || undefined;
  });
  // Accounts already held are shown without waiting for the request, even if it fails. With
  // nothing held, only a successful answer proves that she has no account; until then the
  // invitation would be premature.
  const isKnown = asked.answer || !!held.paymentAccountBank || !!held.paymentAccountMercadopago;
  return (
    <FoldingCard title="MEDIOS DE COBRO">
      <Ready of={{ ...asked, answer: isKnown ? held : undefined }} partOfPage>
        {(accounts) => <Payouts {...accounts} />}
      </Ready>
    </FoldingCard>
  );
}

const styles = StyleSheet.create({ payout: { rowGap: 4 } });
