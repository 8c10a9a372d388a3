import { member, open } from '../core/call';
import { pageOf, paging } from '../core/paging';
import { refuse } from '../core/refuse';
import { closetRecord, kindOf, publicStats } from '../data/records';

export const closets = [
  open('GET /users/{id}/stats/public', {}, ({ market, path }) => {
    const user = market.users.get(path.id);
    if (!user) throw refuse(404, 'No such user');
    return publicStats(user);
  }),
  member('GET /users/{user}/recommend', { query: paging }, ({ me, market, query }) => {
    const open = [...market.users.values()].filter(
      (user) => user !== me && kindOf(user) && !user.blocked && !user.roles.includes('ROLE_DISABLED'),
    );
    return { items: pageOf(open, query).map(closetRecord) };
  }),
];
