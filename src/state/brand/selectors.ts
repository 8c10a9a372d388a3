import { textSearch } from '~/base/listings';
import { normalized } from '~/base/search';
import type { AppState } from '../store';

/** What a search for products asks for: the whole name of a brand, in any letters, means the brand. */
export function productSearchFor(
  text: string,
  { brand }: Pick<AppState, 'brand'>,
): { searchText: string; brand?: number; query?: string } {
  const named = brand.brands.find(({ name }) => normalized(name) === normalized(text));
  return named ? { searchText: text, brand: named.id } : textSearch(text);
}
