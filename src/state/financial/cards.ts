import { ask, type Asked } from '../core/ask';
import { list } from '../core/body';
import { financialService } from './service';

/** Deletes a card that the user has saved for later payments. */
export const deleteCard = (id: string): Promise<Asked<unknown>> =>
  ask(() => financialService.deleteCard(id), undefined, undefined, {
    of: `no card ${id}`,
    find: async () => list((await financialService.getCards()).data, 'id').every((card) => card.id !== id),
  });
