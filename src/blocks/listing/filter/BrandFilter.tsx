import { memo, useMemo, useState } from 'react';
import type { Id } from '~/base/address';
import { useAppSelector } from '~/state/hooks';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { among, offer, type Offered } from '~/ui/filters/offered';
import { Section } from '~/ui/filters/Section';
import { matching } from '~/ui/pickers/options';

interface BrandFilterProps {
  offered: Offered;
  chosen: readonly Id[];
  /** Those that are not offered too, by the letters as they are written. */
  findsAny: boolean;
  onPress: (field: 'brands', id: Id) => unknown;
}

export const BrandFilter = memo(function BrandFilter(props: BrandFilterProps) {
  const { offered, chosen, findsAny, onPress } = props;
  const all = useAppSelector(({ brand }) => brand.brands);
  const [text, setText] = useState('');
  // One that was found may not be among the offered ones.
  const brands = useMemo(() => among(all, offer({}, [...offered], chosen)), [all, offered, chosen]);
  const found = useMemo(
    () =>
      findsAny && text
        ? all.filter(({ name }) => name.includes(text))
        : matching(brands, text, ({ name }) => name),
    [all, brands, findsAny, text],
  );
  if (brands.length === 0) return null;
  return (
    <Section>
      <BrandPickerList
        showTitle
        brands={found}
        brandText={text}
        handleChangeBrandText={setText}
        filter={{ brands: chosen }}
        onPress={({ id }) => {
          if (!findsAny) setText('');
          onPress('brands', id);
        }}
      />
    </Section>
  );
});
