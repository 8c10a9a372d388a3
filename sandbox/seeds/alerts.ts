/*
 * Saves three alerts for one account, with filters looked up by name in the market. The account,
 * category tree, brands, sizes, colours and tags must therefore exist before addAlerts runs.
 */
import { addAlert } from '../data/alerts';
import type { Market } from '../data/model';
import { account } from './people';

/**
 * Adds alerts for the account "buyer": one with every filter, one with only a category, and one without a
 * category.
 */
export function addAlerts(market: Market) {
  const buyer = account(market, 'buyer');
  // Gives ids as text, in the order of the list rather than of the names. A name that isn't found
  // is left out silently, and a space after a comma would make it miss.
  const ids = (all: { id: number | string; name: string }[], names: string) =>
    all.filter(({ name }) => names.split(',').includes(name)).map(({ id }) => String(id));
  // Relies on the order of the tree: women first, kids third.
  const [women, , kids] = market.tree;
  const clothes = women!.sub_categories[0]!;

  addAlert(market, buyer, {
    alias: 'Abrigos para el viaje a Ushuaia',
    frequency: 24,
    filters: {
      category: women!.id,
      sub_category: clothes.id,
      sub_sub_category: ids(clothes.sub_sub_categories, 'Sweaters,Camperas,Tapados'),
      brand: ids(market.brands, 'Cumbre,Glaciar,Zonda'),
      size: ids(market.sizes, 'M,L'),
      color: ids(market.colours, 'Negro,Verde militar'),
      tags: ids(market.tags, 'Viaje,Lana'),
      condition: ['CONDITION_NEW_WITH_TAG', 'CONDITION_LIKE_NEW'],
      role: ['ROLE_PREMIUM', 'ROLE_SHOWROOM'],
      shipping: ['ADDRESS', 'CORREO ARGENTINO'],
      minPrice: '5000',
      maxPrice: '60000',
    },
  });
  addAlert(market, buyer, { alias: 'Para Olivia', frequency: 168, filters: { category: kids!.id } });
  addAlert(market, buyer, {
    alias: 'Casa Ceibo',
    frequency: 168,
    filters: { brand: ids(market.brands, 'Casa Ceibo') },
  });
}
