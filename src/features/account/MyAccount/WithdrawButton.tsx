import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { LEAST_WITHDRAWAL, useWithdrawal } from './useWithdrawal';
import { WithdrawalModal } from './WithdrawalModal';

interface WithdrawButtonProps {
  /** The amount that can be withdrawn. */
  ready: number;
  stats: Partial<PrivateStatsRecord>;
  style: StyleProp<ViewStyle>;
}

/** Opens the dialog that asks for the amount or, if a withdrawal is already in process, the one that says so. */
export function WithdrawButton({ ready, stats, style }: WithdrawButtonProps) {
  const [shown, show] = useState<'amount' | 'inProcess'>();
  const { withdraw, isSending, errorDialog } = useWithdrawal(() => show('inProcess'));
  const hasAccount = Object.values(stats.payment_options ?? {}).some(Boolean);
  const close = () => show(undefined);
  return (
    <>
      {stats.withraw_pending ? (
        <PrimaryButton text="Retiro en proceso" active onPress={() => show('inProcess')} style={style} />
      ) : (
        <PrimaryButton
          text="Retirar crédito"
          loading={isSending}
          disabled={ready < LEAST_WITHDRAWAL || !hasAccount}
          onPress={() => show('amount')}
          style={style}
        />
      )}
      <WithdrawalModal
        amount={ready}
        visible={shown === 'amount'}
        onClose={close}
        onWithdraw={withdraw}
        inProcessVisible={shown === 'inProcess'}
        onCloseInProcess={close}
      />
      {errorDialog}
    </>
  );
}
