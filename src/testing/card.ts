import { create } from 'axios';
import { checkoutService } from '~/state/checkout/service';
import type { withSandbox } from './sandbox';

/**
 * The message that the payment gateway's page sends to the app when the buyer has entered a card with this
 * number.
 */
export async function cardAnswer(sandbox: ReturnType<typeof withSandbox>, number: string): Promise<string> {
  const typed = {
    cardNumber: number,
    securityCode: '123',
    cardholderName: 'Julia Paz',
    cardExpirationMonth: '07',
    cardExpirationYear: '39',
  };
  const { data: token } = await create().post(`${sandbox.url}/gateway/card_tokens`, typed);
  return JSON.stringify({ token, deviceId: 'phone' });
}

/** The buyer pays this purchase by card on another phone. The gateway goes on charging the card for ever. */
export async function payElsewhere(sandbox: ReturnType<typeof withSandbox>, groupId: number) {
  const { token } = JSON.parse(await cardAnswer(sandbox, '4500120000004444')) as { token: { id: string } };
  const byCard = { paymentInType: 'Mercadopago', mercadoPagoMethod: 'andina', cardToken: token.id } as const;
  await checkoutService.confirmOrder(groupId, { ...byCard, useCredit: false, useRefunds: false });
}
