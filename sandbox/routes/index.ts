import { open } from '../core/call';
import { account } from './account';
import { alerts } from './alerts';
import { authentication } from './authentication';
import { cards } from './cards';
import { cart } from './cart';
import { checkout } from './checkout';
import { closets } from './closets';
import { contacts } from './contacts';
import { destinations } from './destinations';
import { devices } from './devices';
import { exchanges } from './exchanges';
import { favourites } from './favourites';
import { home } from './home';
import { interests } from './interests';
import { ownProducts } from './ownProducts';
import { messages } from './messages';
import { money } from './money';
import { notifications } from './notifications';
import { offers } from './offers';
import { orders } from './orders';
import { parcels } from './parcels';
import { payments } from './payments';
import { payout } from './payout';
import { pins } from './pins';
import { places } from './places';
import { products } from './products';
import { profile } from './profile';
import { programme } from './programme';
import { promotions } from './promotions';
import { publishing } from './publishing';
import { reference } from './reference';
import { relations } from './relations';
import { shipping } from './shipping';
import { tickets } from './tickets';

/** The only call that isn't under /api/es_ar. The app requests it without the usual headers. */
export const heartbeat = [open('GET /heartbeat', {}, ({ market }) => market.heartbeat)];

/** The calls of every resource. */
export const calls = [
  ...authentication,
  ...pins,
  ...account,
  ...profile,
  ...contacts,
  ...payout,
  ...interests,
  ...closets,
  ...devices,
  ...products,
  ...publishing,
  ...ownProducts,
  ...favourites,
  ...alerts,
  ...messages,
  ...notifications,
  ...offers,
  ...promotions,
  ...programme,
  ...relations,
  ...cart,
  ...checkout,
  ...payments,
  ...cards,
  ...orders,
  ...parcels,
  ...exchanges,
  ...money,
  ...home,
  ...reference,
  ...places,
  ...destinations,
  ...shipping,
  ...tickets,
];
