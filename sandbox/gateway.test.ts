/*
 * Buys a different product of one seller for each outcome that the payment page offers, and
 * presses that outcome twice. The first press shows what the page answers and which status the
 * purchase takes, the second whether the payment can still be answered. All cases share one buyer
 * and one sandbox and run one after another.
 */
import type { OrderGroupRecord } from '../src/base/records/order';
import type { ProductRecord } from '../src/base/records/product';
import type { AddressRecord } from '../src/base/records/shipping';
import { trySandbox } from './testing';

const WAITING = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

test('each button of the gateway’s page gives the purchase its status, and a finished payment cannot be repeated', async () => {
  const sandbox = await trySandbox();
  const buyer = await sandbox.signIn('buyer');
  const { body: places } = await buyer.ask<AddressRecord[]>('GET /users/{user}/shippings');
  const shippingAddress = places.find(({ address }) => address)!.id;
  const { id: seller } = await sandbox.signIn('seller');
  const { body: products } = await sandbox.ask<ProductRecord[]>(`GET /products/${seller}/user`);

  const pay = async ({ id: product }: ProductRecord, outcome: string) => {
    const productsByOrder = [{ products: [String(product)], shippingAddress, shippingEstimate: 0 }];
    const purchase = { buyer: buyer.id, discount: '', promotions: [], productsByOrder };
    const { id } = (await buyer.ask<OrderGroupRecord>('POST /orders/creates', purchase)).body;
    const means = { useRefunds: false, useCredit: false, paymentInType: 'Pasarela' };
    const { body: group } = await buyer.ask<OrderGroupRecord>(`POST /orders/${id}/groups/confirms`, means);
    const payment = `/gateway/payments/${group.financial_record_in!.preference_id}`;
    const asked = await (await sandbox.call(payment)).json();
    expect(asked).toEqual({ order: id, value: group.buying_total });
    // A function, because the same outcome is sent twice.
    const press = () => sandbox.call(payment, { method: 'POST', body: JSON.stringify({ outcome }) });
    const result = await (await press()).json();
    expect(result).toMatchObject({ order: id, paymentId: expect.any(Number) });
    const status = async () => (await buyer.ask<OrderGroupRecord>(`GET /orders/${id}/group`)).body.status;
    // The properties are evaluated from top to bottom, so the status is read before the second
    // press.
    return { said: result.paymentStatus, status: await status(), again: (await press()).status };
  };
  // For each outcome: the payment status answered, the purchase's status after it, and the HTTP
  // status of the second press. With `late` the payment is approved while the purchase goes on
  // waiting.
  const outcomes = {
    approved: ['approved', 'STATUS_ACCREDITED', 404],
    late: ['approved', WAITING, 404],
    rejected: ['rejected', 'STATUS_CANCELLED_BY_PAYMENT', 404],
    pending: ['pending', WAITING, 200],
    failure: ['failure', WAITING, 200],
  };
  // The index picks the product, so the seller needs at least five.
  for (const [i, [outcome, [said, status, again]]] of Object.entries(outcomes).entries()) {
    expect([outcome, await pay(products[i]!, outcome)]).toEqual([outcome, { said, status, again }]);
  }
  await sandbox.stop();
});
