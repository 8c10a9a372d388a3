/*
 * Manages the cards saved on a user and answers what a payment form asks about a card: its issuer,
 * the installments and the payment methods. A card is saved from a token that must already be in
 * market.cardTokens.
 */
import { member } from '../core/call';
import { filled, id, like, number } from '../core/fields';
import { found } from '../data/find';
import { cardRecord, saveCard } from '../trade/cards';
import { ownPurchase } from '../trade/find';
import { gatewayMethods, installments, issuerRecords } from '../trade/gateway';

const bin = like(/^\d{4,6}$/, 'the first digits of a card');

export const cards = [
  member('GET /users/{user}/financial/cards', {}, ({ me }) => me.cards.map(cardRecord)),
  member('POST /users/{user}/financials/cards', { body: { token: filled } }, ({ me, market, body }) =>
    saveCard(me, found(market.cardTokens.get(body.token))),
  ),
  member('DELETE /users/{user}/financial/cards', { query: { token: filled } }, ({ me, query }) => {
    // The token in this query is compared with the id of a saved card, not looked up in cardTokens
    // as when saving.
    const gone = found(me.cards.find((card) => card.id === query.token));
    me.cards = me.cards.filter((card) => card !== gone);
  }),

  member('GET /financial/card/issuer', { query: { bin } }, ({ query }) => ({
    results: issuerRecords(query.bin),
  })),
  member(
    'POST /financials/orders/groups/installments',
    { body: { bin, value: number, order: id } },
    ({ me, market, body }) => {
      // The result isn't used, and the installments depend on bin and value alone. The call ties
      // the question to a purchase of this user.
      ownPurchase(market, me, body.order);
      return installments(body.bin, body.value);
    },
  ),
  member('GET /financial/meli/payment/methods', {}, gatewayMethods),
];
