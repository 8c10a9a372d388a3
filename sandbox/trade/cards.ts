import { randomUUID } from 'node:crypto';
import type { CardRecord } from '~/base/records/checkout';
import type { Card, Market, User } from '../data/model';
import { logo } from '../data/photos';
import { deniedIds, issuerOf } from './gateway';

export const cardRecord = (card: Card): CardRecord => {
  const issuer = issuerOf(card.firstDigits);
  return {
    id: card.id,
    payment_type_id: issuer?.type ?? 'credit_card',
    last_four_digits: card.lastDigits,
    first_six_digits: card.firstDigits,
    secure_thumbnail: logo(issuer?.picture ?? 'credit-card'),
    expiration_month: card.month,
    expiration_year: card.year,
    name: card.holder,
  };
};

const isDenied = ({ firstDigits }: Card) => deniedIds.includes(issuerOf(firstDigits)?.id ?? '');
export const deniedCards = ({ cards }: User) => cards.filter(isDenied).map(({ id }) => id);

/** Stores a card that was typed into the gateway's page. Its id is the token that stands for it. */
export function addCard(market: Market, typed: Omit<Card, 'id'>): Card {
  const card = { ...typed, id: randomUUID().replaceAll('-', '') };
  market.cardTokens.set(card.id, card);
  return card;
}

/** Saves a card, unless the user already has it. */
export function saveCard(user: User, card: Card) {
  const isSame = (one: Card) =>
    one.firstDigits === card.firstDigits && one.lastDigits === card.lastDigits && one.year === card.year;
  if (!user.cards.some(isSame)) user.cards.unshift(card);
}
