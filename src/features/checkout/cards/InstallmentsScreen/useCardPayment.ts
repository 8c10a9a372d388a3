import { useState } from 'react';
import { navigate, openNew } from '~/navigation/navigation';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { selectPaymentMethod } from '~/state/checkout/paymentCreators';
import { useAppDispatch } from '~/state/hooks';
import { followPayment } from '../../paying/followPayment';
import { startAgain } from '../../paying/startAgain';
import { useConfirmation } from '../../paying/useConfirmation';
import type { TokenAnswer } from '../parts/token';
import type { Plan } from './plans';

/** Another card, or the same once more: its token is worth one payment. */
const chooseCard = () => navigate('CheckoutPaymentMethodCreditCard');

/** Pays with the card in so many instalments, and tells what became of it. */
export function useCardPayment({ token, deviceId }: TokenAnswer, cardBin?: string, methodId?: string) {
  const dispatch = useAppDispatch();
  const [plan, choose] = useState<Plan>();
  const { confirm, isPaying, dialog } = useConfirmation({
    title: 'En cuantas cuotas?',
    payingTitle: 'Procesando tu pago',
    back: chooseCard,
    onFailed: () => dispatch(startAgain()),
  });
  useBack(chooseCard, useInView() && !isPaying);

  const pay = (chosen: Plan) => {
    const how = {
      installments: chosen.real_installments ?? chosen.installments,
      cardBin,
      mercadoPagoMethod: methodId,
      paymentInType: 'Mercadopago',
      deviceId,
    } as const;
    dispatch(selectPaymentMethod({ ...how, cardId: token?.id }));
    return confirm({ ...how, cardToken: token?.id }, 'card', async ({ id: orderId }) => {
      const outcome = await dispatch(followPayment(orderId));
      const data = { orderId, paidWithCredit: outcome === 'paid', cancelled: outcome === 'refused' };
      openNew('CreditCardReviewScreen', { data });
    });
  };
  return { plan, choose, pay: plan && (() => pay(plan)), isPaying, dialog };
}
