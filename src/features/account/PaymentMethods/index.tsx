/*
 * Lets the user pick where her withdrawals are paid. The page asks for the payout methods through
 * useLoadOnVisit, reads them back from the auth state, and passes them to the options once they
 * are known. When it was opened from the selling flow, it also offers the way on to
 * ReviewAndPublish: a main button if an account is active, otherwise a link to do this later.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoadOnVisit } from '~/blocks/useLoadOnVisit';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { getPayoutMethods } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { RetiredCheque } from '../shared/RetiredCheque';
import { PayoutOptions } from './PayoutOptions';
import { PayoutTips } from './PayoutTips';

const toReview = () => navigate('ReviewAndPublish');

/** The user chooses the account that receives her withdrawals. */
export default function PaymentMethods() {
  const [hasTips, showTips] = useState(false);
  // The empty dependency list keeps the same function between renders, so useHeader gets an
  // unchanged `right` each time.
  const right = useCallback(() => <TipHeaderButton onPress={() => showTips(true)} />, []);
  useHeader({ title: 'Medio de cobro', right });
  // The settings menu opens this page without params. The default then hides the way on, and
  // saving an account needs a PIN.
  const { fromSellingFlow = false } = useParams<'PaymentMethods'>();
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ auth }) => auth.paymentMethods);
  const asked = useLoadOnVisit(() => dispatch(getPayoutMethods()));
  // The presence of the key counts, not its value. A key that holds null means "loaded, no bank
  // account", while an object without the key leaves Ready with no answer.
  const isKnown = 'paymentAccountBank' in saved;
  // A saved cheque doesn't count: a user who has only paymentAccountCheck still sees "Completar
  // más tarde".
  const activePayment = !!(saved.paymentAccountBank || saved.paymentAccountMercadopago);

  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          title="Elegí el medio a través del cual querés recibir el dinero."
          height={115}
          marginTop={25}
        />
        <Ready of={{ ...asked, answer: isKnown ? saved : undefined }} partOfPage>
          {(accounts) => (
            <PayoutOptions saved={accounts} activePayment={activePayment} fromSellingFlow={fromSellingFlow} />
          )}
        </Ready>
        {fromSellingFlow && (
          <View style={styles.onward}>
            {activePayment ? (
              <PrimaryButton text="CONTINUAR" onPress={toReview} />
            ) : (
              <UnderlinedLinkButton
                text="Completar más tarde"
                onPress={toReview}
                style={styles.later}
                textStyle={styles.laterText}
              />
            )}
          </View>
        )}
      </ScrollArea>
      <RetiredCheque isHeld={!!saved.paymentAccountCheck} />
      <PayoutTips visible={hasTips} onClose={() => showTips(false)} />
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  onward: { paddingVertical: 24, paddingHorizontal: 32 },
  later: { alignSelf: 'center' },
  laterText: { fontSize: 16 },
});
