// Whoever opens a listing lays its own keys over a copy of these: a key left out would keep an earlier visit's filter.

export const BUY_PRODUCTS_PARAMS = {
  query: null,
  user: null,
  role: null,
  category: null,
  sub_category: null,
  sub_sub_category: null,
  brand: null,
  size: null,
  promo: null,
  condition: null,
  minPrice: null,
  maxPrice: null,
  sort: null,
  users: null,
  subTypes: null,
} as const;

export const BUY_CLOSETS_PARAMS = {
  sort: null,
  query: null,
  role: null,
  promo: null,
  shipping: null,
  subTypes: null,
  minFollowers: null,
  maxFollowers: null,
} as const;
