import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import dayjs from '~/base/dayjs';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { openNew } from '~/navigation/navigation';
import { setOrder } from '~/state/checkout/paymentCreators';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { PaidAlready } from './PaidAlready';

export interface PaymentButtonsProps {
  order: OrderRecord | OrderGroupRecord;
  /** Undefined if the order is part of a whole purchase, because it can't be cancelled alone. */
  onCancel?: () => void;
  /** The buyer has to wait for the answer to her last payment. */
  disabled?: boolean;
}

/** Whether the time to pay is over. */
export const isLate = ({ checkpoint }: Pick<OrderRecord, 'checkpoint'>): boolean =>
  !!checkpoint && dayjs().isAfter(checkpoint);

/** The buyer cancels an unpaid purchase, or chooses another way to pay it. */
export function PaymentButtons({ order, onCancel, disabled = false }: PaymentButtonsProps) {
  const dispatch = useAppDispatch();
  /** What she has pressed, until she has said that she hasn't paid yet. */
  const [wanted, want] = useState<'change' | 'cancel'>();
  const { financial_record_in: payment } = order;
  const group = 'purchase_orders' in order ? order : undefined;
  if (!onCancel && !group) return null;

  const steps = {
    cancel: () => onCancel?.(),
    change: () => {
      if (!group) return;
      dispatch(setOrder(group));
      openNew('CheckoutPaymentMethod', { groupId: group.id });
    },
  };
  const begin = (step: keyof typeof steps) => (payment ? want(step) : steps[step]());
  const goOn = () => {
    want(undefined);
    if (wanted) steps[wanted]();
  };
  return (
    <View style={styles.buttons}>
      {onCancel && (
        <SecondaryButton
          text="Cancelar"
          disabled={disabled}
          onPress={() => begin('cancel')}
          style={styles.button}
        />
      )}
      {group && (
        <PrimaryButton
          text={payment ? 'Cambiar método' : 'Pagar'}
          disabled={isLate(order) || disabled}
          onPress={() => begin('change')}
          style={styles.button}
        />
      )}
      {payment && (
        <PaidAlready before={wanted} payment={payment} onClose={() => want(undefined)} onNo={goOn} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
});
