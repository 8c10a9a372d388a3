/*
 * Lets the buyer settle a purchase, with its group id tying the parts together. The route gives
 * the id, useOptions loads the options for it, and usePayment supplies the actions and a dialog.
 * Once the options have arrived, Choice combines them with the amount still to pay, which it reads
 * from the store. A positive amount is settled by pressing one of the ways, an amount of zero by
 * the button in the footer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatCurrency } from '~/base/money';
import { useParams } from '~/navigation/useParams';
import { accountMoney } from '~/base/purchase/totals';
import type { PaymentOptionsRecord, WayToPay } from '~/base/records/checkout';
import { allWays, waysToPay } from '~/base/waysToPay';
import { selectAmountToPay, selectApplied } from '~/state/checkout/selectors';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Loader } from '~/ui/layout/Loader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText } from '~/ui/text';
import { PaymentMethodOption } from '../shared/PaymentMethodOption';
import { TotalFooter } from '../shared/TotalFooter';
import { AccountCreditSelector } from './AccountCreditSelector';
import { DisabledPaymentMethodModal } from './DisabledPaymentMethodModal';
import { useOptions } from './useOptions';
import { usePayment } from './usePayment';

/** The buyer chooses how to pay: with her account money, with another way, or with both. */
export default function CheckoutPaymentMethod() {
  const { groupId } = useParams<'CheckoutPaymentMethod'>();
  const offered = useOptions(groupId);
  const { pay, payWithAccountMoney, isPaying, dialog } = usePayment(groupId);
  // While a payment runs, the loader takes the place of the options, so no other way can be
  // pressed meanwhile. The dialog stands outside that switch and stays mounted in both states.
  return (
    <ScreenSafeArea>
      {isPaying ? (
        <Loader />
      ) : (
        <Ready of={offered}>
          {(options) => <Choice {...options} groupId={groupId} onPay={pay} onConfirm={payWithAccountMoney} />}
        </Ready>
      )}
      {dialog}
    </ScreenSafeArea>
  );
}

/**
 * The balance and the options come from the loaded record, which the page spreads into these
 * props.
 */
interface ChoiceProps extends PaymentOptionsRecord {
  groupId: number;
  onPay: (way: WayToPay) => unknown;
  onConfirm: () => unknown;
}

function Choice({ groupId, balance, options, onPay, onConfirm }: ChoiceProps) {
  // Exactly 0 means that nothing is left to pay: only then does the footer get its button, and the
  // options are told so through paidOut. With 1500 left, the footer formats "1500.00" and has no
  // button.
  const toPay = useAppSelector((state) => selectAmountToPay(state, groupId));
  // The selector returns a boolean, so a change of the applied money from 200 to 300 causes no
  // render through this hook.
  const isPartlyPaid = useAppSelector((state) => accountMoney(selectApplied(state, groupId)) > 0);
  const [isExplained, setExplained] = useState(false);
  return (
    <>
      <ScrollArea contentContainerStyle={styles.content}>
        <AccountCreditSelector groupId={groupId} balance={balance} toPay={toPay} />
        {isPartlyPaid && toPay > 0 && <ZofMediumText fontSize={14}>Pagás el resto con:</ZofMediumText>}
        {allWays.map((way) => (
          <PaymentMethodOption
            key={way}
            icon={waysToPay[way].icon}
            title={waysToPay[way].name}
            subtitle={waysToPay[way].subtitle}
            disabled={!options[way]}
            showModal={setExplained}
            paidOut={toPay === 0}
            onPress={() => onPay(way)}
            chevron
          />
        ))}
      </ScrollArea>
      <TotalFooter amount={formatCurrency(toPay.toFixed(2))}>
        {toPay === 0 && <PrimaryButton text="CONFIRMAR COMPRA" onPress={onConfirm} />}
      </TotalFooter>
      <DisabledPaymentMethodModal visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({ content: { rowGap: 12, padding: 20 } });
