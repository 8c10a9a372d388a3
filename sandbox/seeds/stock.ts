/*
 * Fills the closets of a market with products drawn at random. `stockist` looks up brands, tags
 * and colours once and returns a function that makes one product, while the exported fillers
 * decide for which closet and category it runs. `shopOf` joins a user to her entry in `closets`;
 * users without one get no products here. `fillCategories` and `addUpTo` first look at what is
 * already on sale, so they top up whatever earlier steps have left.
 */
import type { ProductCondition } from '~/base/labels/products';
import type { TagRecord } from '~/base/records/catalogue';
import { tagsOf } from '../data/categories';
import type { Kind, Market, Product, User } from '../data/model';
import { garmentPhoto } from '../data/photos';
import { addProduct, isOnSale } from '../data/products';
import type { Garment } from '../pictures/garments';
import { type Character, closets } from './closets';
import type { Dice } from './dice';
import { describe } from './garmentTalk';

const HOUR = 60 * 60 * 1000;

/** The colours of most garments. A colour that stands here twice is picked twice as often. */
const usualColours =
  'Negro,Negro,Negro,Blanco,Blanco,Beige,Beige,Gris,Azul,Azul,Celeste,Camel,Marrón,Verde,Verde militar,Rojo,Bordó,' +
  'Rosa,Rosa,Fucsia,Violeta,Amarillo,Naranja,Multicolor,Multicolor';
/**
 * Garments missing here take the usual colours. Names must match `market.colours` to the letter:
 * the lookup hides a miss behind `!`, and the product would then fail at `colour.hex`.
 */
const coloursOf: { [garment in Garment]?: string } = {
  jeans: 'Azul,Celeste,Negro,Blanco,Gris',
  lipstick: 'Rojo,Rosa,Fucsia,Bordó',
  'lotion-bottle': 'Blanco,Rosa,Verde',
  ring: 'Dorado,Plateado',
  'prayer-beads': 'Dorado,Plateado,Rojo,Azul,Multicolor',
  'clutch-bag': 'Dorado,Plateado,Negro,Rojo',
  'mans-shoe': 'Negro,Marrón,Camel',
  'hiking-boot': 'Negro,Marrón,Bordó,Camel',
  necktie: 'Negro,Gris,Azul',
};

/**
 * Factors on the price, with "like new" as the base: a garment of 10000 becomes 12500 with its tag
 * and 7500 when used, before chance moves it.
 */
const worth: Record<ProductCondition, number> = {
  CONDITION_NEW_WITH_TAG: 1.25,
  CONDITION_NEW_WITHOUT_TAG: 1.1,
  CONDITION_LIKE_NEW: 1,
  CONDITION_USED: 0.75,
};

/** A closet and the categories that it sells. */
interface Shop extends Character {
  seller: User;
  kinds: Kind[];
}

export function shopOf(market: Market, seller: User): Shop | undefined {
  const character = closets.get(seller.seed?.key ?? '');
  if (!character) return undefined;
  // An entry of `sells` is the start of a path "top/parent/node", so a short one takes in a whole
  // branch of the menus and a full one a single category.
  const kinds = market.kinds.filter(({ node, parent, top }) => {
    const path = `${top.name}/${parent.name}/${node.name}`;
    return (
      !node.disabled_shop && !parent.disabled_shop && character.sells.some((start) => path.startsWith(start))
    );
  });
  return { ...character, seller, kinds };
}

/** Rounds a price as sellers do. */
const round = (price: number) => Math.max(Math.round(price / 500) * 500, 1000) - (price % 3 < 1 ? 100 : 0);

/** Returns a function that adds one more product to a closet, of a kind that it sells. */
export function stockist(market: Market, chance: Dice) {
  const { pick, from, happens, roll } = chance;
  // The order of `market.brands` matters: the first brand goes to about 12% of the products of
  // ordinary sellers, the second to showrooms, and the rest are picked evenly.
  const [otherBrand, showroomBrand, ...brands] = market.brands;
  const tagged = (type: TagRecord['type']) => market.tags.filter((tag) => tag.type === type);
  const [occasions, styles, materials] = [tagged('OCCASION'), tagged('STYLE'), tagged('MATERIAL')];
  const colours = (names: string) =>
    names.split(',').map((name) => market.colours.find((colour) => colour.name === name)!);
  const usual = colours(usualColours);
  const special = new Map(Object.entries(coloursOf).map(([garment, names]) => [garment, colours(names)]));

  return ({ seller, kinds, level, farewell }: Shop, given: Partial<Product> = {}): Product => {
    // A given kind has to be known before anything else is drawn, because sizes, conditions,
    // materials, tags and photos depend on it.
    const kind = given.kind ?? pick(kinds);
    const isShowroom = seller.roles.includes('ROLE_SHOWROOM');
    const material = pick(kind.materials);
    const offered = tagsOf(market.tags, kind);
    // An occasion or style that the kind doesn't offer is dropped, not drawn again, so a product
    // can end up with fewer tags or none.
    const basics = {
      seller,
      kind,
      brand: isShowroom ? showroomBrand! : happens(0.12) ? otherBrand! : pick(brands),
      size: pick(kind.sizes),
      condition: isShowroom ? 'CONDITION_NEW_WITH_TAG' : pick(kind.node.allowed_product_condition),
      tags: [pick(occasions), pick(styles), ...materials.filter(({ name }) => name === material)].filter(
        (tag) => offered.includes(tag),
      ),
    };
    const colour = pick(special.get(kind.garment) ?? usual);
    // With `kind.price` 10, level 1, "like new" and a roll of 0.5 this is 10500. It is a multiple
    // of 500 already, and as it divides by 3, `round` takes off 100: 10400.
    const price = round(kind.price * 1000 * level * worth[basics.condition] * (0.75 + roll() * 0.6));
    const photos = happens(0.1) ? 6 : from(1, 4);

    // `given` is spread last and so wins, but it doesn't change what was derived before: another
    // condition leaves price and description as they are. In `originalPrice`, `round` can lower a
    // value by up to 350, which the added 500 makes good. Squaring the roll favours recent dates:
    // 0.5 gives 15 days, not 30.
    return addProduct(market, seller, {
      colour,
      description: describe(chance, basics, farewell),
      sellingPrice: price,
      // All sellers but showrooms have to sell for less than the original price: the app checks that.
      originalPrice: Math.max(
        isShowroom ? price : round(price * 1.25) + 500,
        happens(0.6) ? round(price * (1.15 + roll() * 0.6)) : 0,
      ),
      stock: isShowroom ? from(1, 5) : 1,
      sku: isShowroom ? `AN-${from(100, 999)}-${basics.size.name}` : null,
      photos: Array.from({ length: photos }, (_, view) => garmentPhoto(kind.garment, colour.hex, view)),
      published: new Date(Date.now() - Math.floor(roll() ** 2 * 60 * 24 * HOUR) - HOUR),
      views: from(3, 240),
      status: seller.roles.includes('ROLE_VACATION') ? 'STATUS_VACATION' : 'STATUS_LIVE',
      ...basics,
      ...given,
    });
  };
}

const shops = (market: Market) => [...market.users.values()].flatMap((user) => shopOf(market, user) ?? []);

export function fillClosets(market: Market, chance: Dice) {
  const stock = stockist(market, chance);
  for (const shop of shops(market)) {
    shop.seller.description = shop.about;
    for (let i = 0; i < shop.amount; i += 1) stock(shop);
  }
}

const openShops = (market: Market) =>
  shops(market).filter(({ seller }) => !seller.roles.includes('ROLE_VACATION'));

/** Adds a product to every category of the menus that has none. */
export function fillCategories(market: Market, chance: Dice) {
  const stock = stockist(market, chance);
  const open = openShops(market);
  // The set compares kinds by identity, so products must hold the very objects of `market.kinds`.
  const filled = new Set([...market.products.values()].filter(isOnSale).map(({ kind }) => kind));
  for (const kind of market.kinds.filter((one) => !filled.has(one))) {
    const sellers = open.filter(({ kinds }) => kinds.includes(kind));
    // Without an open closet that sells the kind, the category stays empty.
    if (sellers.length) stock(chance.pick(sellers), { kind });
  }
}

/** Adds products until at least `wanted` are on sale. */
export function addUpTo(market: Market, chance: Dice, wanted: number) {
  const missing = wanted - [...market.products.values()].filter(isOnSale).length;
  if (missing <= 0) return;
  const stock = stockist(market, chance);
  // Closets on vacation are left out because their products would get STATUS_VACATION instead of
  // STATUS_LIVE.
  const open = openShops(market);
  for (let i = 0; i < missing; i += 1) stock(chance.pick(open));
}
