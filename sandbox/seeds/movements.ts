import type { Market } from '../data/model';
import { admit } from '../programme/members';
import { relate } from '../programme/relations';
import { ago } from '../trade/deal';
import { cancelAsBuyer } from '../trade/endings';
import { movePayout, withdraw } from '../trade/withdrawals';
import { dealings } from './dealings';
import { gift, type Tailor } from './past';
import { account } from './people';

/** Makes 23 movements: some of every type, sign and state, and one of the programme. */
export function addMovements(market: Market, garment: Tailor) {
  const { buy, exchange } = dealings(market, garment);
  const me = account(market, 'movements');
  const someone = account(market, 'purchases');
  me.withheld = 5;
  for (let i = 0; i < 6; i += 1) gift(me, 2000 + i * 100, 80 + i * 5, 'Bonificación por ventas');

  // The first sale was finished so long ago that its month is billed by now. That happens on the 11th of the
  // month after.
  buy(someone, 55, { parcels: 'STATUS_RECEIVED' }, 'movements');
  buy(someone, 7, { parcels: 'STATUS_RECEIVED' }, 'movements');
  buy(someone, 3, { parcels: 'STATUS_TRAVELING' }, 'movements');
  exchange(someone, 20, 'movements');
  const ended = relate(market, account(market, 'reseller').partner!, admit(market, me), {
    code: 'MORA',
    status: 'STATUS_FINISHED',
    created: ago(200),
    ended: ago(10),
  });
  buy(someone, 15, { parcels: 'STATUS_RECEIVED' }, 'reseller', ended);

  exchange(me, 25);
  buy(me, 6, { means: { useCredit: true }, parcels: 'STATUS_TRAVELING' });
  cancelAsBuyer(market, buy(me, 2, { means: { useCredit: true } }), ago(1));
  withdraw(me, 1500, ago(40));
  movePayout(me, 'ACCREDITED');
  withdraw(me, 1200, ago(12));
  movePayout(me, 'REJECTED', ago(11));
  withdraw(me, 800, ago(0.1));
}
