import { useState } from 'react';
import { paymentTypeToMethodKey } from '~/base/waysToPay';
import { startAgain } from '~/features/checkout/paying/startAgain';
import { useConfirmation } from '~/features/checkout/paying/useConfirmation';
import { navigate } from '~/navigation/navigation';
import { selectPaymentMethod } from '~/state/checkout/paymentCreators';
import { useAppDispatch } from '~/state/hooks';
import type { Plan } from './plans';
import type { TokenAnswer } from './token';

/** Pays with the card in the chosen number of instalments. */
export function useCardPayment(
  groupId: number,
  { token, deviceId }: TokenAnswer,
  cardBin?: string,
  methodId?: string,
) {
  const dispatch = useAppDispatch();
  const [plan, choose] = useState<Plan>();
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: 'En cuantas cuotas?',
    payingTitle: 'Procesando tu pago',
    // Going back skips the pages between, because the token that they have requested can only be used once.
    back: () => navigate('CheckoutPaymentMethodCreditCard', { groupId }),
    onRefused: () => dispatch(startAgain({ groupId })),
  });

  const pay = (chosen: Plan) => {
    const how = {
      installments: chosen.real_installments ?? chosen.installments,
      cardBin,
      mercadoPagoMethod: methodId,
      paymentInType: 'Mercadopago',
      deviceId,
    } as const;
    dispatch(selectPaymentMethod(groupId, { ...how, cardId: token?.id }));
    return confirm({ ...how, cardToken: token?.id }, paymentTypeToMethodKey('Card'));
  };
  return { plan, choose, pay: plan && (() => pay(plan)), isPaying, dialog };
}
