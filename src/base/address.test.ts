/*
 * Checks that a value stays within one segment of a path, and what a query leaves out.
 */
import { address, BadAddress, query } from './address';

test('no value can change which path is requested', () => {
  expect(address`/users/${'ana paz/../7'}/username`).toBe('/users/ana%20paz%2F..%2F7/username');
  // Encoding leaves dots unchanged, so "." and ".." have to be refused.
  for (const bad of ['', '.', '..', null, undefined])
    expect(() => address`/users/${bad}`).toThrow(BadAddress);
});

test('a query repeats the name of a list, leaves out null and encodes each value once', () => {
  expect(query({ 'category[]': ['a', 'b'], query: 'H&M 50%', page: 1, sort: null, getFacets: 0 })).toBe(
    '?category[]=a&category[]=b&query=H%26M%2050%25&page=1&getFacets=0',
  );
  expect(query({ filter: undefined })).toBe('');
});
