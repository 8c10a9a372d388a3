import { create } from 'axios';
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
