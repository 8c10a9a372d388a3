import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { checkForm } from '~/base/checkForm';
import type { PrivateStatsRecord } from '~/base/records/account';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { LEAST_WITHDRAWAL, useWithdrawal } from './useWithdrawal';
import { WithdrawalModal } from './WithdrawalModal';

interface WithdrawButtonProps {
  /** The amount that can be withdrawn. */
  ready: number;
  stats: Partial<PrivateStatsRecord>;
  style: StyleProp<ViewStyle>;
}

const missing = { amount: `Podés retirar desde $${LEAST_WITHDRAWAL}`, account: 'Agregá un medio de cobro' };

/** Opens the dialog that asks for the amount or, if a withdrawal is already in process, the one that says so. */
export function WithdrawButton({ ready, stats, style }: WithdrawButtonProps) {
  const [shown, show] = useState<'amount' | 'inProcess'>();
  const { withdraw, isSending, errorDialog } = useWithdrawal(() => show('inProcess'));
  const account = Object.values(stats.payment_options ?? {}).some(Boolean);
  const { isWhole, errors } = checkForm({ amount: ready >= LEAST_WITHDRAWAL, account }, missing);
  const close = () => show(undefined);
  return (
    <>
      <CheckedField
        center
        error={stats.withraw_pending ? undefined : (errors.amount ?? errors.account)}
        style={style}
      >
        {stats.withraw_pending ? (
          <PrimaryButton text="Retiro en proceso" active onPress={() => show('inProcess')} />
        ) : (
          <PrimaryButton
            text="Retirar crédito"
            loading={isSending}
            disabled={!isWhole}
            onPress={() => show('amount')}
          />
        )}
      </CheckedField>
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
