import type { CampaignRecord } from '~/base/records/home';

export const welcomeBuyer: CampaignRecord = {
  type_parameter: 3000,
  order_min_cost: 12000,
  name: 'Tu primera compra',
  description: 'Te regalamos $3.000 para tu primera compra desde $12.000.',
};
export const welcomeSeller: CampaignRecord = {
  type_parameter: 10,
  order_min_cost: 0,
  name: 'Tu primera venta',
  description: 'Pagás solo el 10% de comisión en tu primera venta.',
};
/**
 * Shipping is free for purchases above these amounts. The app shows the descriptions after the words
 * "Envío gratis".
 */
export const freeShipping = [
  { order_min_cost: 10000, description: 'a sucursal' },
  { order_min_cost: 20000, description: 'a domicilio' },
];
/** The same for closets whose promotion is free shipping. */
export const closetFreeShippingFrom = 15000;
