import { searchFilterKind, type Filters } from '~/blocks/listing/filter/filters';
import { ProductFilter } from '~/blocks/listing/filter/ProductFilter';
import { productListQuery, type ProductListQuery } from '~/blocks/listing/queries';
import { useAppSelector } from '~/state/hooks';
import { CreateAlertButton } from './CreateAlertButton';

const alert = (filters: Filters) => <CreateAlertButton filters={filters} />;

/** The filters for a list of products. A member can save them as an alert. */
export default function ProductFilterBy({ query = productListQuery }: { query?: ProductListQuery }) {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  return <ProductFilter query={query} kind={searchFilterKind} top={isLoggedIn ? alert : undefined} />;
}
