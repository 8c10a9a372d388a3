import { memo, useMemo, useState } from 'react';
import type { Id } from '~/base/address';
import { useAppSelector } from '~/state/hooks';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { among, type Offered } from '~/ui/filters/offered';
import { Section } from '~/ui/filters/Section';
import { matching } from '~/ui/pickers/options';

interface BrandFilterProps {
  offered: Offered;
  chosen: readonly Id[];
  onPress: (field: 'brands', id: Id) => unknown;
}

export const BrandFilter = memo(function BrandFilter({ offered, chosen, onPress }: BrandFilterProps) {
  const all = useAppSelector(({ brand }) => brand.brands);
  const [text, setText] = useState('');
  const brands = useMemo(() => among(all, offered), [all, offered]);
  const found = useMemo(() => matching(brands, text, ({ name }) => name), [brands, text]);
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
          setText('');
          onPress('brands', id);
        }}
      />
    </Section>
  );
});
