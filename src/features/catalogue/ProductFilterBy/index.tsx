import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import type { Id } from '~/base/address';
import { useAppSelector } from '~/state/hooks';
import { ColorFilter } from '~/ui/filters/ColorFilter';
import { FilterPage } from '~/ui/filters/FilterPage';
import { PillFilter } from '~/ui/filters/PillFilter';
import { PriceFilter, type PriceBound } from '~/ui/filters/PriceFilter';
import { TagsFilter } from '~/ui/filters/TagsFilter';
import { productListQuery, type ProductListQuery } from '~/blocks/listing/queries';
import { AlertButton } from './AlertButton';
import { BrandFilter } from './BrandFilter';
import * as rules from './choice';
import type { Field } from './filters';
import { useChoice } from '~/blocks/listing/useChoice';
import { useLevels } from './useLevels';

/** Narrows a list of products that lies open below. */
export default function ProductFilterBy({ query = productListQuery }: { query?: ProductListQuery }) {
  const { choice, change, page } = useChoice(query, rules);
  const { filters, offered, prices } = choice;
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const sizes = useAppSelector(({ size }) => size.sizes);
  const tags = useAppSelector((state) => state.tags.tags);
  const colors = useAppSelector((state) => state.colors.colors);
  const levels = useLevels(filters);
  const closets = useClosets(choice);

  const press = useCallback(
    (field: Field, id: Id) => change((held) => rules.pressed(held, field, id)),
    [change],
  );
  const type = useCallback(
    (bound: PriceBound, text: string) => change((held) => rules.typed(held, bound, text)),
    [change],
  );
  const price = useCallback(() => change(rules.priced), [change]);
  const settle = useCallback(() => change(rules.settled), [change]);
  // Whichever way she leaves, a price may still be being written.
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', settle), [navigation, settle]);

  const row = (field: 'sizes' | 'conditions' | 'promoTypes' | 'shippingTypes') => ({
    field,
    chosen: filters[field],
    offered: offered[field],
    onPress: press,
  });
  return (
    <FilterPage {...page}>
      {isLoggedIn && <AlertButton filters={filters} />}
      {levels.map((level) => (
        <PillFilter key={level.field} {...level} onPress={press} />
      ))}
      <BrandFilter offered={offered.brands} chosen={filters.brands} onPress={press} />
      <PillFilter {...row('sizes')} options={sizes} />
      <TagsFilter options={tags} offered={offered.tags} chosen={filters.tags} onPress={press} />
      <ColorFilter options={colors} offered={offered.colors} chosen={filters.colors} onPress={press} />
      <PillFilter {...row('conditions')} />
      <PillFilter field="closetTypes" {...closets} onPress={press} />
      <PriceFilter {...prices} onChange={type} onEndEditing={price} onLeave={settle} />
      <PillFilter {...row('promoTypes')} />
      <PillFilter {...row('shippingTypes')} />
    </FilterPage>
  );
}

/** Kinds of closets, and for members those that they follow. */
function useClosets({ filters: { closetTypes, subTypes, users }, offered }: rules.Choice) {
  const isMember = useAppSelector(({ auth }) => !!auth.user);
  return {
    chosen: useMemo(() => [...closetTypes, ...subTypes, users], [closetTypes, subTypes, users]),
    offered: useMemo(
      () => (isMember ? new Set([...offered.closetTypes, 'followings']) : offered.closetTypes),
      [offered.closetTypes, isMember],
    ),
  };
}
