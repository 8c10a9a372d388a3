/*
 * Pins the exact URL text, since the order of parameters is part of the result. Filters that are
 * empty, "all" or zero must leave no parameter, except `followings`, which becomes 0.
 */
import { closetQuery, productQuery } from './filters';

test('a search for products has all its parameters in a fixed order', () => {
  expect(
    productQuery({ categoryId: 3, brands: [10, 12], query: '' }, { page: 1, sort: 'relevance', user: null }),
  ).toBe('?pageSize=40&page=1&sort=relevance&followings=0&category[]=3&brand[]=10&brand[]=12');
  // The text is decoded to "H&M 100%" before the URL is built, so "%25" doesn't end up encoded
  // twice.
  expect(
    productQuery(
      { users: 'followings', categoryId: 'all', minPrice: '', maxPrice: '900', query: 'H%26M%20100%25' },
      { page: 2, user: 7, favourites: true },
    ),
  ).toBe('?pageSize=40&page=2&followings=7&query=H%26M%20100%25&maxPrice=900&added_favorites[]=7');
});

test('a search for closets is sorted by "best" by default', () => {
  expect(closetQuery({ closetTypes: ['ROLE_SHOWROOM'], minFollowers: '0' }, { page: 1 })).toBe(
    '?pageSize=20&page=1&sort=best&role[]=ROLE_SHOWROOM',
  );
  expect(closetQuery({ query: 'ana%20paz', maxFollowers: '50' }, { page: 3, sort: 'new' })).toBe(
    '?pageSize=20&page=3&sort=new&query=ana%20paz&maxFollowers=50',
  );
});
