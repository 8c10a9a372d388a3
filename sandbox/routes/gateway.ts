/*
 * Stands in for a card gateway and for the page where a buyer pays. A card, typed or saved, is
 * turned into a token whose id goes back to the caller. The hosted page first reads a purchase and
 * the amount still to be paid, then posts one of five outcomes, which `endHosted` applies to the
 * same purchase.
 */
import { join } from 'node:path';
import { open } from '../core/call';
import { filled, like, oneOf, optional } from '../core/fields';
import { refuse } from '../core/refuse';
import { found } from '../data/find';
import { fileAsPage } from '../pages/file';
import { slipPage } from '../pages/slip';
import { addCard } from '../trade/cards';
import { endHosted, hostedPayment } from '../trade/hosted';
import { restOf } from '../trade/totals';

const twoDigits = like(/^\d{2}$/, 'two digits');

/** Refuses certain cards and security codes, with the error codes that the gateway uses. */
function mustBeTaken(lastDigits: string, securityCode: string) {
  // The keys are security codes. The card ending 6666 is looked at first, so 6666 with security
  // code 302 gives E301 and not E302. Other combinations find no code and pass.
  const codes: Record<string, string> = { 302: 'E302', 325: '325' };
  const code = lastDigits === '6666' ? 'E301' : codes[securityCode];
  if (code) throw refuse(400, 'The gateway refuses this card', { cause: [{ code }] });
}

/** The payment gateway. It isn't part of the API, and only its own pages send requests to it. */
export const gateway = [
  open(
    'POST /card_tokens',
    {
      body: {
        cardId: optional(filled),
        cardNumber: optional(like(/^\d{13,19}$/, 'the number of a card')),
        cardholderName: optional(filled),
        cardExpirationMonth: optional(twoDigits),
        cardExpirationYear: optional(twoDigits),
        securityCode: like(/^\d{3,4}$/, '3 or 4 digits'),
      },
    },
    ({ market, body }) => {
      const saved = body.cardId ? found(market.cardTokens.get(body.cardId)) : undefined;
      const number = body.cardNumber ?? '';
      // A missing month or year becomes NaN here, which the check below treats as absent. Year
      // "27" becomes 2027. Month "00" becomes 0 and is refused too.
      const typed = {
        firstDigits: number.slice(0, 6),
        lastDigits: number.slice(-4),
        month: Number(body.cardExpirationMonth),
        year: 2000 + Number(body.cardExpirationYear),
        holder: body.cardholderName ?? '',
      };
      // Typed details are needed only when no saved card was named. A saved card wins over
      // whatever was typed beside it.
      if (!saved && !(number && typed.month && typed.year && typed.holder)) {
        throw refuse(400, 'The number, date or holder of the card is missing');
      }
      // `id` belongs to the card just added and is what the caller gets as the token; the saved
      // card's own id is returned apart, as `card_id`.
      const { id, ...card } = addCard(market, saved ?? typed);
      mustBeTaken(card.lastDigits, body.securityCode);
      return {
        id,
        ...(saved && { card_id: saved.id }),
        first_six_digits: card.firstDigits,
        last_four_digits: card.lastDigits,
        cardholder: { name: card.holder },
        expiration_month: card.month,
        expiration_year: card.year,
      };
    },
  ),

  open('GET /slips/{reference}', {}, ({ market, path }) => slipPage(market, path.reference)),

  // The page on which the buyer pays, and the requests of that page.
  open('GET /checkout', {}, () => fileAsPage(join(__dirname, '../pages/checkout.html'))),
  open('GET /payments/{preference}', {}, ({ market, path }) => {
    const purchase = hostedPayment(market, path.preference);
    return { order: purchase.id, value: restOf(purchase) };
  }),
  open(
    'POST /payments/{preference}',
    { body: { outcome: oneOf('approved', 'late', 'rejected', 'pending', 'failure') } },
    ({ market, path, body }) => {
      const purchase = hostedPayment(market, path.preference);
      // `order` is written last, so the purchase id holds even if the result of `endHosted` has a
      // field of that name.
      return { ...endHosted(market, purchase, body.outcome), order: purchase.id };
    },
  ),
];
