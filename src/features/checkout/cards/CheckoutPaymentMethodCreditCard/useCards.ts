import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isDenied } from '~/base/purchase/payment';
import type { CardRecord } from '~/base/records/checkout';
import { ask, isFailure } from '~/state/core/ask';
import { list } from '~/state/core/body';
import { deleteCard } from '~/state/financial/cards';
import { financialService } from '~/state/financial/service';
import type { AppStore } from '~/state/store';

const kinds = ['credit_card', 'debit_card'];

/** The buyer's saved cards that can pay this purchase. */
export function useCards() {
  const { getState } = useStore() as AppStore;
  const [cards, setCards] = useState<CardRecord[]>();
  const [hasFailed, setFailed] = useState(false);
  const load = useCallback(() => {
    const rules = getState().checkout.paymentMethods?.options.Card;
    const canPay = (card: CardRecord) => kinds.includes(card.payment_type_id) && !isDenied(rules, card);
    void ask(financialService.getCards, (body) => list(body, 'id', 'payment_type_id')).then((last) => {
      // Without them a new card can still be typed.
      setCards((last.body ?? []).filter(canPay));
      setFailed(isFailure(last));
    });
  }, [getState]);
  useEffect(load, [load]);

  /** Answers whether it is gone. */
  const remove = async ({ id }: CardRecord) => {
    if (isFailure(await deleteCard(id))) return false;
    setCards((shown) => shown?.filter((card) => card.id !== id));
    return true;
  };
  const retry = () => {
    setCards(undefined);
    load();
  };
  return { cards, hasFailed, retry, remove };
}
