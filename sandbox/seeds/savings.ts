import type { Market } from '../data/model';
import { listAgain } from '../data/products';
import { ago, deal } from '../trade/deal';
import { movePayout, withdraw } from '../trade/withdrawals';
import { dealings } from './dealings';
import { gift, type Tailor } from './past';
import { account } from './people';

/**
 * Gives some accounts money: of both kinds, too little or enough to withdraw, or a withdrawal under way. Also
 * adds a few single sales and purchases.
 */
export function addSavings(market: Market, garment: Tailor) {
  const { buy, exchange } = dealings(market, garment);
  const buyer = account(market, 'buyer');
  exchange(buyer, 60);
  gift(buyer, 8500, 50, 'Ganaste el sorteo de la primavera');

  gift(account(market, 'seller-299'), 299, 20, 'Bonificación');
  for (let i = 0; i < 10; i += 1) gift(account(market, 'seller-300'), 30, 20 + i, 'Bonificación');
  const withdrawing = account(market, 'seller-withdrawing');
  gift(withdrawing, 5200, 30, 'Bonificación');
  withdraw(withdrawing, 4000, ago(1));
  movePayout(withdrawing, 'PROCESSING');

  buy(account(market, 'showroom-pending'), 1.5, { parcels: 'STATUS_RECEIVED' });
  // The app asks a buyer for a missing review before anything else. That would disturb tests, so this buyer
  // is an account that few of them use.
  const seller = account(market, 'seller');
  const sold = [garment('seller'), garment('seller')];
  deal(market, account(market, 'carriers-one'), sold, { days: 20, parcels: 'STATUS_RECEIVED' });
  sold[0]!.republishedAs = listAgain(market, seller, sold[0]!);

  const someone = account(market, 'purchases');
  for (const key of ['seller-no-address', 'seller-no-tax-id', 'seller-no-data']) buy(someone, 1, {}, key);
}
