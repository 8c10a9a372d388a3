import { favouritesListQuery } from '../listing/queries';
import ProductFilterBy from '../ProductFilterBy';

export default function FavoritesFilterBy() {
  return <ProductFilterBy query={favouritesListQuery} />;
}
