import { useState } from 'react';
import { useStore } from 'react-redux';
import { isDenied } from '~/base/purchase/payment';
import type { CardRecord } from '~/base/records/checkout';
import { useAnswer } from '~/blocks/useAnswer';
import { ask, failureText, isFailure } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { deleteCard } from '~/state/financial/cards';
import { financialService } from '~/state/financial/service';
import type { AppStore } from '~/state/store';

const kinds = ['credit_card', 'debit_card'];

/** The buyer's saved cards that can pay this purchase. */
export function useCards(groupId: number) {
  const { getState } = useStore() as AppStore;
  const [removed, setRemoved] = useState<CardRecord['id'][]>([]);
  const { answer, ...asked } = useAnswer('cards', async () => {
    const rules = getState().checkout.purchases[groupId]?.paymentMethods?.options.Card;
    const { body } = await ask(financialService.getCards, (cards) => list(cards, 'id', 'payment_type_id'));
    return body?.filter((card) => kinds.includes(card.payment_type_id) && !isDenied(rules, card));
  });
  // If the cards failed to load, the list is empty, and the buyer can still use a new card.
  const cards = (answer ?? []).filter(({ id }) => !removed.includes(id));

  /** Resolves to why the card couldn't be deleted. */
  const remove = async ({ id }: CardRecord) => {
    const last = await deleteCard(id);
    if (isFailure(last)) return failureText(last);
    setRemoved((ids) => [...ids, id]);
    return undefined;
  };
  return { ...asked, cards, remove };
}
