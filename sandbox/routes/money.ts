/*
 * Serves a member's balance, movements, withdrawals and bills, and the list of banks. The routes
 * check the form of the input and leave the work to the trade functions. Movements come in pages
 * of 10 unless the query asks for another size, while the bills are chosen by a start and an end.
 */
import { member, open } from '../core/call';
import { filled, integer, like } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { findBills, mailBills } from '../trade/bills';
import { balanceOf, movementRecord } from '../trade/money';
import { askWithdrawal } from '../trade/withdrawals';

/**
 * Both ends of the search for bills must be whole numbers in this range, and neither may be left
 * out.
 */
const second = integer(0, 1e11);

const banks = [
  'Banco del Litoral',
  'Banco Cuyano',
  'Banco de la Pampa Húmeda',
  'Banco de los Andes',
  'BANCO PATAGÓNICO',
  'Ábaco Digital',
  'Billetera Clara',
  'Caja Popular del Norte',
];

/**
 * A withdrawal arrives as a string of 1 to 12 digits, so signs and decimals never reach `Number`,
 * and even 999999999999 converts exactly. Zero matches the pattern too, so `askWithdrawal` has to
 * expect it.
 */
export const money = [
  member('GET /users/{user}/financial/totals', {}, ({ me }) => balanceOf(me)),
  member('GET /users/{user}/financial/records', { query: paging }, ({ me, query }) =>
    pageOf(me.movements, { ...query, pageSize: query.pageSize ?? 10 }).map(movementRecord),
  ),
  member(
    'POST /users/{user}/financials/withdrawals',
    { body: { value: like(/^\d{1,12}$/, 'digits') } },
    ({ me, market, body }) => askWithdrawal(market, me, Number(body.value)),
  ),
  open('GET /financials/banks', {}, () => banks),

  member(
    'GET /users/{user}/financial/bills',
    { query: { dateStart: second, dateEnd: second } },
    ({ me, query }) => findBills(me, query.dateStart, query.dateEnd),
  ),
  member(
    'POST /users/{user}/financials/bills',
    { body: { monthYear: like(/^\d{2}\/\d{4}$/, 'like "05/2024"'), url: filled } },
    ({ me, market, body }) => mailBills(market, me, body.monthYear, body.url),
  ),
];
