/*
 * Shows the product filters, tied to the list of favourites.
 */
import { favouritesListQuery } from '~/blocks/listing/queries';
import ProductFilterBy from '../ProductFilterBy';

export default function FavoritesFilterBy() {
  return <ProductFilterBy query={favouritesListQuery} />;
}
