import { create } from 'axios';
import type { withSandbox } from './sandbox';

/** What the gateway's page says of a card with this number, or of a saved one. */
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
