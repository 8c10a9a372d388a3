import { member } from '../core/call';
import { refuse } from '../core/refuse';
import type { User } from '../data/model';
import { agreementsOf, skuRecord } from '../data/programme';

function mustBeHers({ partner }: User, id: number) {
  if (partner?.id !== id) throw refuse(403, 'This belongs to another user');
}

export const programme = [
  member('GET /partners/{id}/skus', {}, ({ me, market, path }) => {
    mustBeHers(me, path.id);
    return agreementsOf(market, me).map(skuRecord);
  }),
];
