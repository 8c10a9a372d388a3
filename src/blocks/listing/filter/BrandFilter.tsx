/*
 * Shows the brand section of a product filter, with a text field that narrows the list. The brands
 * come from the store and are cut down to those offered or chosen, unless the search can find
 * others and the user has typed something.
 */
import { memo, useMemo, useState } from 'react';
import type { Id } from '~/base/address';
import { useAppSelector } from '~/state/hooks';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { onlyOffered, offeredBy, type Offered } from '~/ui/filters/offered';
import { FilterSection } from '~/ui/filters/FilterSection';

interface BrandFilterProps {
  offered: Offered;
  chosen: readonly Id[];
  /** Whether the search also finds brands that aren't offered. */
  findsAny: boolean;
  onPress: (field: 'brands', id: Id) => unknown;
}

/**
 * The memo helps only while the parent passes the same `offered`, `chosen` and `onPress`.
 */
export const BrandFilter = memo(function BrandFilter(props: BrandFilterProps) {
  const { offered, chosen, findsAny, onPress } = props;
  const all = useAppSelector(({ brand }) => brand.brands);
  const [text, setText] = useState('');
  // A chosen brand may have been found by the search, without being offered.
  const brands = useMemo(() => onlyOffered(all, offeredBy({}, [...offered], chosen)), [all, offered, chosen]);
  if (brands.length === 0) return null;
  return (
    <FilterSection>
      <BrandPickerList
        showTitle
        brands={findsAny && text ? all : brands}
        brandText={text}
        handleChangeBrandText={setText}
        filter={{ brands: chosen }}
        onPress={({ id }) => {
          // With `findsAny` the text stays, because clearing it would switch the list back from
          // all brands to the offered ones.
          if (!findsAny) setText('');
          onPress('brands', id);
        }}
      />
    </FilterSection>
  );
});
