import { useState } from 'react';
import { paymentTypeToMethodKey } from '~/base/waysToPay';
import { startAgain } from '~/features/checkout/paying/startAgain';
import { useConfirmation } from '~/features/checkout/paying/useConfirmation';
import { navigate } from '~/navigation/navigation';
import { selectPaymentMethod } from '~/state/checkout/paymentCreators';
import { useAppDispatch } from '~/state/hooks';
import type { Plan, plansOf } from './plans';
import type { TokenAnswer } from './token';

/** Pays with the card in the chosen number of instalments. */
export function useCardPayment(
  groupId: number,
  { token, deviceId }: TokenAnswer,
  /** Undefined until they are loaded. */
  { plans, methodId }: Partial<ReturnType<typeof plansOf>>,
  cardBin?: string,
) {
  const dispatch = useAppDispatch();
  const [chosen, choose] = useState<Plan>();
  // A plan for an earlier amount isn't offered any more.
  const plan = plans?.find((one) => one === chosen);
  const { confirm, isPaying, dialog } = useConfirmation(groupId, {
    title: 'En cuantas cuotas?',
    payingTitle: 'Procesando tu pago',
    // Going back skips the pages between, because the token that they have requested can only be used once.
    back: () => navigate('CheckoutPaymentMethodCreditCard', { groupId }),
    onRefused: () => dispatch(startAgain({ groupId })),
  });

  const payIn = (wanted: Plan) => {
    const how = {
      installments: wanted.real_installments ?? wanted.installments,
      cardBin,
      mercadoPagoMethod: methodId,
      paymentInType: 'Mercadopago',
      deviceId,
    } as const;
    dispatch(selectPaymentMethod(groupId, { ...how, cardId: token?.id }));
    return confirm({ ...how, cardToken: token?.id }, paymentTypeToMethodKey('Card'));
  };
  return { plan, choose, pay: plan && (() => payIn(plan)), isPaying, dialog };
}
