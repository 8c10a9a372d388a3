/*
 * Takes a purchase from the choice of payment to its confirmation, its receipt or its abandonment.
 * Every route starts from `ownPurchase`, so a member reaches only her own groups of orders. The
 * options tell the app which ways to pay it may offer and how much credit can be used; the
 * confirmation then sends the chosen way back. For a receipt, an image is taken before a pdf if
 * both are sent.
 */
import type { PaymentMethodCode, PaymentOptionsRecord } from '~/base/records/checkout';
import { member } from '../core/call';
import { file, flag, like, oneOf, optional, text } from '../core/fields';
import { giveUp } from '../trade/endings';
import { ownPurchase } from '../trade/find';
import { purchaseRecord } from '../trade/orderRecords';
import { deniedCards } from '../trade/cards';
import { deniedIds, deniedTypes } from '../trade/gateway';
import { confirmPurchase, creditFor, paySlowly } from '../trade/payments';
import { takeReceipt } from '../trade/receipts';
import { paymentTypes } from '../trade/ways';

/**
 * `Required` makes the compiler insist on each option, so a new one in the record can't be
 * forgotten below.
 */
type Options = Required<PaymentOptionsRecord['options']>;

export const payments = [
  member(
    'GET /users/{user}/orders/{groupId}/group/financial/options',
    {},
    ({ me, market, path }): PaymentOptionsRecord => {
      // The denied ids are a fixed list plus those that `deniedCards` gives for this member, so
      // two members may see different lists.
      const denied = { type_to_deny: deniedTypes, ids_to_deny: [...deniedIds, ...deniedCards(me)] };
      // Cards and Mercadopago share the same denials; cards add their two channels on top.
      const options: Options = {
        Card: { ...denied, gateway: true, aggregator: true },
        Mercadopago: denied,
        Bank: true,
        Pasarela: true,
        Pasarela_MC: true,
      };
      return { balance: creditFor(ownPurchase(market, me, path.groupId)), options };
    },
  ),

  member(
    'POST /orders/{groupId}/groups/confirms',
    {
      body: {
        useRefunds: flag,
        useCredit: flag,
        paymentInType: optional(oneOf(...(Object.keys(paymentTypes) as PaymentMethodCode[]))),
        mercadoPagoMethod: optional(text),
        cardToken: optional(text),
      },
    },
    async ({ me, market, path, body, work }) => {
      const purchase = ownPurchase(market, me, path.groupId);
      // With `work` the payment is awaited, as it goes on in steps. Both branches act on the same
      // purchase object, so the record below shows its state afterwards.
      if (work) await paySlowly(market, purchase, body, work);
      else confirmPurchase(market, purchase, body);
      return purchaseRecord(purchase);
    },
  ),

  member(
    'POST /orders/{groupId}/groups/receipts',
    {
      body: {
        image: optional(file),
        pdf: optional(file),
        identifier: like(/^\d{2}-\d{7,8}-\d$/, 'like "20-12345678-9"'),
      },
    },
    ({ me, market, path, body }) =>
      takeReceipt(ownPurchase(market, me, path.groupId), body.image ?? body.pdf),
  ),

  member('DELETE /orders/{groupId}/groups', {}, ({ me, market, path }) => {
    giveUp(market, ownPurchase(market, me, path.groupId));
    return {};
  }),
];
