/*
 * Lets the user filter closets by kind, promotion and shipping. `useFilterChoice` combines the
 * query of the list with the rules in `choice`, and a press runs through `rules.pressed` to give
 * the next choice, from which the pills are drawn again.
 */
import { useCallback, useMemo } from 'react';
import type { Id } from '~/base/address';
import { FilterPage } from '~/ui/filters/FilterPage';
import { PillFilter } from '~/ui/filters/PillFilter';
import { closetListQuery } from '~/blocks/listing/queries';
import { useFilterChoice } from '~/blocks/listing/useFilterChoice';
import * as rules from './choice';

/** The filters for the list of closets from which this page was opened. */
export default function ClosetFilterBy() {
  const { choice, change, page } = useFilterChoice(closetListQuery, rules);
  const { closetTypes, subTypes, promoTypes, shippingTypes } = choice.filters;
  const { offered } = choice;
  // One row of pills shows both fields, because `pressed` stores some kinds under `subTypes`. The
  // memo keeps the same array until one of them changes.
  const kinds = useMemo(() => [...closetTypes, ...subTypes], [closetTypes, subTypes]);
  // The rule receives the held choice as an argument, so this callback depends on `change` alone.
  const press = useCallback(
    (field: rules.Section, id: Id) => change((held) => rules.pressed(held, field, id)),
    [change],
  );
  return (
    <FilterPage {...page}>
      <PillFilter field="closetTypes" offered={offered.closetTypes} chosen={kinds} onPress={press} />
      <PillFilter field="promoTypes" offered={offered.promoTypes} chosen={promoTypes} onPress={press} />
      <PillFilter
        field="shippingTypes"
        offered={offered.shippingTypes}
        chosen={shippingTypes}
        onPress={press}
      />
    </FilterPage>
  );
}
