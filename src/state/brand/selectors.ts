import { textSearch } from '~/base/listings';
import { normalized } from '~/base/search';
import type { AppState } from '../store';

/** The params for a search for products. If the text is the name of a brand, the search is for that brand. */
export function productSearchFor(
  text: string,
  { brand }: Pick<AppState, 'brand'>,
): { searchText: string; brand?: number; query?: string } {
  const named = brand.brands.find(({ name }) => normalized(name) === normalized(text));
  return named ? { searchText: text, brand: named.id } : textSearch(text);
}
