import { create } from 'axios';
import { AppConfig } from '~/base/config';

const texts: Record<string, string> = {
  E301: 'Ingresa un número de tarjeta válido',
  E302: 'Revisa el código de seguridad',
  316: 'Ingresa un nombre válido',
  322: 'El tipo de documento es inválido',
  323: 'Revisa tu documento',
  324: 'El documento es inválido',
  325: 'El mes es inválido',
  326: 'El año es inválido',
  E205: 'El año es inválido',
};

/** What the gateway's codes mean to who typed the card. */
export const errorDictionay = (code: string | number): string =>
  (Object.hasOwn(texts, code) && texts[code]) || 'Revisa los datos';

const http = create({ timeout: 60_000, xsrfCookieName: '' });

/** Answers with the failure itself, in place of failing. */
const ask = (path: string, params: object) =>
  http
    .get(`${AppConfig.mpBaseUrl}${path}`, { params: { public_key: AppConfig.mpPublicKey, ...params } })
    .catch((failure: unknown) => failure);

/** What the payment gateway tells everybody. None of the marketplace's own headers go there. */
export const paymentGatewayApi = {
  getCreditCardIssuer: (bins: string) => ask('/payment_methods/search', { bins }),
  getInstallments: (bin: string, amount: number) => ask('/payment_methods/installments', { bin, amount }),
  getPaymentMethods: (bin: string, amount: number) => ask('/payment_methods', { bin, amount }),
  errorDictionay,
};
