/*
 * Builds the filter screen from a choice that `useFilterChoice` holds and the pure functions in
 * `rules` change. A touch or a typed price goes through `change` to one of these functions, and
 * the new choice comes back as the chosen and offered values of each section. The kind of filter
 * decides which sections appear and what they offer.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, type ReactNode } from 'react';
import type { Id } from '~/base/address';
import type { ProductFilterState } from '~/base/filters';
import { SubTypeRoles } from '~/base/labels/closets';
import type { ProductSearch } from '~/base/records/product';
import { useAppSelector } from '~/state/hooks';
import { ColorFilter } from '~/ui/filters/ColorFilter';
import { FilterPage } from '~/ui/filters/FilterPage';
import { PillFilter } from '~/ui/filters/PillFilter';
import { PriceFilter, type PriceBound } from '~/ui/filters/PriceFilter';
import { TagsFilter } from '~/ui/filters/TagsFilter';
import type { FilteredList } from '../queries';
import { useFilterChoice } from '../useFilterChoice';
import { BrandFilter } from './BrandFilter';
import * as rules from './choice';
import type { FilterField, FilterKind, Filters } from './filters';
import { useCategoryRows } from './useCategoryRows';
import { useOptions } from './useOptions';

interface ProductFilterProps {
  query: FilteredList<ProductFilterState, { facets?: ProductSearch['facets'] }>;
  kind: FilterKind;
  /** Rendered above the sections. */
  top?: (filters: Filters) => ReactNode;
}

/** The filter screen for a list of products. The page with the list is open below it. */
export function ProductFilter({ query, kind, top }: ProductFilterProps) {
  useOptions();
  const { choice, change, page } = useFilterChoice(query, {
    ...rules,
    // `opened` also needs the kind, which the hook doesn't pass. The choice keeps it from then on,
    // and `useClosets` reads it there.
    opened: (stored, facets) => rules.opened(stored, facets, kind),
  });
  const { filters, offered, prices } = choice;
  const sizes = useAppSelector(({ size }) => size.sizes);
  const tags = useAppSelector((state) => state.tags.tags);
  const colors = useAppSelector((state) => state.colors.colors);
  const levels = useCategoryRows(filters);
  const closets = useClosets(choice);

  // Hands over a function of the held choice instead of reading `choice` here. So the callback
  // stays the same while `change` does, and the memoized `BrandFilter` isn't rendered again for
  // nothing.
  const press = useCallback(
    (field: FilterField, id: Id) => change((held) => rules.pressed(held, field, id)),
    [change],
  );
  const type = useCallback(
    (bound: PriceBound, text: string) => change((held) => rules.typed(held, bound, text)),
    [change],
  );
  // Typing, the end of editing and leaving the field are three separate steps: `typed` takes the
  // text, `priced` lets it count if the range is possible, and `settled` also puts the fields back
  // to the prices that count.
  const price = useCallback(() => change(rules.priced), [change]);
  const settle = useCallback(() => change(rules.settled), [change]);
  // When the user leaves the page, she may still be typing a price, which has to count too.
  const navigation = useNavigation();
  // `addListener` returns the function that removes the listener, and the effect uses it as its
  // cleanup.
  useEffect(() => navigation.addListener('beforeRemove', settle), [navigation, settle]);

  // Works for these four sections because each has the same name in `filters` and in `offered`.
  const row = (field: 'sizes' | 'conditions' | 'promoTypes' | 'shippingTypes') => ({
    field,
    chosen: filters[field],
    offered: offered[field],
    onPress: press,
  });
  return (
    <FilterPage {...page}>
      {top?.(filters)}
      {levels.map((level) => (
        <PillFilter key={level.field} {...level} onPress={press} />
      ))}
      <BrandFilter
        offered={offered.brands}
        chosen={filters.brands}
        findsAny={kind.findsAnyBrand}
        onPress={press}
      />
      <PillFilter {...row('sizes')} options={sizes} />
      {kind.hasAll && (
        <>
          <TagsFilter options={tags} offered={offered.tags} chosen={filters.tags} onPress={press} />
          <ColorFilter options={colors} offered={offered.colors} chosen={filters.colors} onPress={press} />
        </>
      )}
      <PillFilter {...row('conditions')} />
      <PillFilter field="closetTypes" {...closets} onPress={press} />
      <PriceFilter {...prices} onChange={type} onEndEditing={price} onLeave={settle} />
      <PillFilter {...row('promoTypes')} />
      <PillFilter {...row('shippingTypes')} />
    </FilterPage>
  );
}

/**
 * The section for kinds of closets. A search also offers the kinds in `SubTypeRoles` and,
 * to members, the closets that they follow.
 */
function useClosets({ kind: { hasAll }, filters, offered: { closetTypes: offered } }: rules.Choice) {
  // Three filter fields share this one section. With `ROLE_VIP` in `closetTypes`, `ROLE_SOLIDARY`
  // in `subTypes` and `followings` in `users`, three pills are chosen. All of them report a touch
  // as `closetTypes`, and `pressed` finds the right field for the id.
  const { closetTypes, subTypes, users } = filters;
  const isMember = useAppSelector(({ auth }) => !!auth.user);
  return {
    chosen: useMemo(() => [...closetTypes, ...subTypes, users], [closetTypes, subTypes, users]),
    offered: useMemo(() => {
      // Without `hasAll` the followed closets aren't offered to anybody, member or not.
      if (!hasAll) return new Set([...offered].filter((id) => !(id in SubTypeRoles)));
      return isMember ? new Set([...offered, 'followings']) : offered;
    }, [offered, isMember, hasAll]),
  };
}
