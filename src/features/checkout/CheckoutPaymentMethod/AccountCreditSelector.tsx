/*
 * Lets the buyer pay with the two kinds of account money, `credit` and `refunds`. The switches
 * write two things to the store for the purchase: whether a kind is used, and how much of it. The
 * flags come back as the state of the switches, and `toPay` comes from the parent and blocks
 * further money at 0. `refunds` takes one more step, a dialog that must be confirmed before
 * anything is applied.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { PaymentOptionsRecord } from '~/base/records/checkout';
import { selectPaymentMethod, setPaymentAmount } from '~/state/checkout/paymentCreators';
import { selectWholeAmount } from '~/state/checkout/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { Chevron } from '~/ui/pickers/Chevron';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CreditRow } from './CreditRow';

interface AccountCreditSelectorProps {
  groupId: number;
  balance?: PaymentOptionsRecord['balance'];
  /**
   * What is still to be paid. At 0 no further money can be switched on.
   */
  toPay: number;
}

/** The user's account money. There are two kinds, and each can pay a part of the purchase, or all of it. */
export function AccountCreditSelector({ groupId, balance, toPay }: AccountCreditSelectorProps) {
  const dispatch = useAppDispatch();
  // The whole price, not the rest. If 300 of credit is applied to a price of 700, refunds of 500
  // are still stored as 500, and they count fully when the credit is taken back.
  const limit = useAppSelector((state) => selectWholeAmount(state, groupId));
  const chosen = useAppSelector(({ checkout }) => checkout.purchases[groupId]?.paymentMethodSelected);
  // These are plain booleans, not hooks, in spite of their prefix. They are false until the
  // purchase has a chosen way to pay.
  const { useCredit = false, useRefunds = false } = chosen ?? {};
  // If account money is already applied, the list is open, so that the buyer can take it back.
  const [isOpen, setOpen] = useState(useCredit || useRefunds);
  // True while the dialog about exchanges is open. Nothing is in the store yet, but the switch
  // already looks switched on.
  const [isWarned, setWarned] = useState(false);
  const { credit = 0, refunds = 0 } = balance ?? {};
  // This must stay below all hooks, because React needs the same hooks on each render.
  if (credit + refunds === 0) return null;

  // The flag and the amount must change together. Credit of 900 for a price of 700 is stored as
  // 700, and switching it off stores 0.
  const applyCredit = (isOn: boolean) => {
    dispatch(selectPaymentMethod(groupId, { useCredit: isOn }));
    dispatch(setPaymentAmount(groupId, { credit: isOn ? Math.min(credit, limit) : 0 }));
  };
  // Also runs with false when the dialog is cancelled. This closes it, and the switch goes back to
  // off.
  const applyRefunds = (isOn: boolean) => {
    setWarned(false);
    dispatch(selectPaymentMethod(groupId, { useRefunds: isOn }));
    dispatch(setPaymentAmount(groupId, { refunds: isOn ? Math.min(refunds, limit) : 0 }));
  };
  // A switch is disabled only if it is off and nothing is left to pay. One that is on stays
  // usable, as otherwise money that covers everything couldn't be taken back.
  return (
    <View style={styles.card}>
      <Press
        label={`Crédito en cuenta, $${formatCurrency(credit + refunds)}`}
        aria-expanded={isOpen}
        disabled={toPay === 0}
        onPress={() => setOpen(!isOpen)}
        style={[styles.header, toPay === 0 && styles.veiled]}
      >
        <Picture name="dollar-sign" size={30} />
        <ZofMediumText fontSize={16} style={styles.title}>
          Crédito en cuenta
        </ZofMediumText>
        <ZofMediumText fontSize={16}>${formatCurrency(credit + refunds)}</ZofMediumText>
        <Chevron turn={isOpen ? 180 : 0} />
      </Press>
      {isOpen && credit !== 0 && (
        <CreditRow
          amount={credit}
          hint="Disponible y solo para comprar"
          value={useCredit}
          disabled={!useCredit && toPay === 0}
          testID="use-credit-switch"
          onChange={applyCredit}
        />
      )}
      {isOpen && refunds !== 0 && (
        <CreditRow
          amount={refunds}
          hint="Solo para comprar · cambios"
          value={useRefunds || isWarned}
          disabled={!useRefunds && toPay === 0}
          testID="refunds-switch"
          onChange={(isOn) => (isOn ? setWarned(true) : applyRefunds(false))}
        />
      )}
      <ConfirmModal
        visible={isWarned}
        title="Estás aplicando crédito en cuenta por cambios."
        message="Tené en cuenta que no podrás solicitar el cambio de este pedido."
        confirmText="OK, CONTINUAR"
        onConfirm={() => applyRefunds(true)}
        onCancel={() => applyRefunds(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
  header: { minHeight: 66, flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  veiled: { opacity: 0.4 },
  title: { flex: 1 },
});
