/*
 * Calls the payment gateway's client against the sandbox, and checks its results, addresses and
 * headers.
 */
import { AppConfig } from '~/base/config';
import { withSandbox } from '~/testing/sandbox';
import { paymentGatewayApi } from './paymentGatewayApi';

const sandbox = withSandbox();

test('the gateway is asked with its public key, learns nothing of the marketplace, and never fails', async () => {
  // The client reads the base address at each call, so replacing it here is enough to lead the
  // requests to the sandbox.
  const config = jest.replaceProperty(AppConfig, 'mpBaseUrl', `${sandbox.url}/api/gateway`);
  const path = '/gateway/payment_methods/installments*';
  await sandbox.answer(path, { body: [{ id: 'andina' }] });
  expect(await paymentGatewayApi.getInstallments('450012', 100.5)).toMatchObject({
    data: [{ id: 'andina' }],
  });
  // Only the installments path has a response set. The failures of the other two arrive as values,
  // so `await` doesn't throw.
  expect(await paymentGatewayApi.getPaymentMethods('450012', 100.5)).toBeInstanceOf(Error);
  expect(await paymentGatewayApi.getCreditCardIssuer('450012')).toBeInstanceOf(Error);

  const asked = await sandbox.requests();
  const key = `public_key=${AppConfig.mpPublicKey}`;
  expect(asked.map((request) => request.path)).toEqual([
    `/api/gateway/payment_methods/installments?${key}&bin=450012&amount=100.5`,
    `/api/gateway/payment_methods?${key}&bin=450012&amount=100.5`,
    `/api/gateway/payment_methods/search?${key}&bins=450012`,
  ]);
  // Looks for names that begin with `x-` or contain `authorization`.
  expect(Object.keys(asked[0]!.headers).filter((name) => /^x-|authorization/.test(name))).toEqual([]);
  config.restore();
});
