/*
 * Opens the general product filter for one closet: the user id from the route becomes the query
 * whose products are filtered.
 */
import { useMemo } from 'react';
import type { Id } from '~/base/address';
import { closetFilterKind } from '~/blocks/listing/filter/filters';
import { ProductFilter } from '~/blocks/listing/filter/ProductFilter';
import { useParams } from '~/navigation/useParams';
import { productsOfCloset } from '../shared/closet/lists';

function ClosetFilter({ userId }: { userId: Id }) {
  // The query is built again only for another closet, so the filter gets the same object on each
  // render.
  const query = useMemo(() => productsOfCloset(userId), [userId]);
  return <ProductFilter query={query} kind={closetFilterKind} />;
}

/** The filters for the products of the closet on the page below. */
export default function ClosetProductFilterBy() {
  const { userId } = useParams<'ClosetProductFilterBy'>();
  return <ClosetFilter userId={userId} />;
}
