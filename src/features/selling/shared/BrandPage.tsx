import { useState } from 'react';
import { OTHER_BRAND } from '~/base/labels/products';
import type { BrandRecord } from '~/base/records/catalogue';
import { matching } from '~/base/search';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ChoicePage, type ChoicePageProps } from './ChoicePage';

const isOther = ({ name }: BrandRecord) => name === OTHER_BRAND;

/** "-Otra-" stays below the brands that were found, for a seller whose brand isn't in the list. */
const search = (brands: readonly BrandRecord[], typed: string) => [
  ...matching(
    brands.filter((brand) => !isOther(brand)),
    typed,
    ({ name }) => name,
  ),
  ...brands.filter(isOther),
];

/** A page where the seller chooses the brand of a product, with a search field. */
export function BrandPage({ rows, ...props }: Omit<ChoicePageProps<BrandRecord>, 'children'>) {
  const [text, setText] = useState('');
  return (
    <ChoicePage {...props} rows={rows && text ? search(rows, text) : rows}>
      <SearchBar placeholder="Buscar marca" value={text} onChangeText={setText} />
    </ChoicePage>
  );
}
