/*
 * Decides whether the user can withdraw and, if not, tells her why. The typed text and the sending
 * come from useWithdrawal, the hint about the date from useWhenToWithdraw, and WithdrawalModal
 * draws both dialogs. A pending withdrawal replaces the button and the hint altogether.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import type { BalanceRecord } from '~/base/records/money';
import { terms } from '~/base/terms';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ZofText } from '~/ui/text';
import { useWithdrawal } from './useWithdrawal';
import { useWhenToWithdraw } from './useWhenToWithdraw';
import { WithdrawalModal } from './WithdrawalModal';

interface WithdrawButtonProps {
  totals: BalanceRecord;
  stats: Partial<PrivateStatsRecord>;
  style: StyleProp<ViewStyle>;
}

/** Opens the dialog that asks for the amount or, if a withdrawal is already in process, the one that says so. */
export function WithdrawButton({ totals, stats, style }: WithdrawButtonProps) {
  const { ready } = totals;
  // One value for both dialogs, so they can't be open together. Undefined means that both are
  // closed.
  const [shown, show] = useState<'amount' | 'inProcess'>();
  // The callback runs if a request fails and the reloaded stats show a pending withdrawal.
  const { text, type, withdraw, isSending } = useWithdrawal(() => show('inProcess'));
  // A slot may exist but be empty, so the values are tested, not the keys.
  const hasAccount = Object.values(stats.payment_options ?? {}).some(Boolean);
  const when = useWhenToWithdraw(totals);
  // The minimum itself is enough. Too little money also comes first in the hint: a user who lacks
  // both money and an account reads about the money.
  const isTooLittle = ready < terms.leastWithdrawal;
  /** What she needs before she can withdraw. */
  const need = isTooLittle ? when : !hasAccount && 'Agregá un medio de cobro';
  const close = () => show(undefined);
  return (
    <>
      <View style={style}>
        {stats.withraw_pending ? (
          <PrimaryButton text="Retiro en proceso" active onPress={() => show('inProcess')} />
        ) : (
          <>
            <PrimaryButton
              text="Retirar crédito"
              loading={isSending}
              disabled={isTooLittle || !hasAccount}
              onPress={() => show('amount')}
            />
            {!!need && (
              <ZofText fontSize={12} style={styles.need}>
                {need}
              </ZofText>
            )}
          </>
        )}
      </View>
      <WithdrawalModal
        amount={ready}
        text={text}
        onType={type}
        visible={shown === 'amount'}
        onClose={close}
        onWithdraw={withdraw}
        inProcessVisible={shown === 'inProcess'}
        onCloseInProcess={close}
      />
    </>
  );
}

const styles = StyleSheet.create({ need: { marginTop: 4, textAlign: 'center' } });
