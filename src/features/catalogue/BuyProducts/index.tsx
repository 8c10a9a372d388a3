/*
 * Lists products under a header with a search field and a back button. The filters live in the
 * store together with the name of the route that stored them, so the page first drops those of
 * another route. A product search then merges into these filters, a closet search opens another
 * page, and the back button clears them.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { textSearch } from '~/base/listings';
import type { BuyRoutes } from '~/navigation/catalogue';
import { navigate } from '~/navigation/navigation';
import { productSearchFor } from '~/state/brand/selectors';
import { saveFilters } from '~/state/product/creators';
import type { AppStore } from '~/state/store';
import { openClosets } from '~/navigation/openPage';
import { productListQuery } from '~/blocks/listing/queries';
import { ProductListing } from '../shared/listing/ProductListing';
import { useReferenceLists } from '../shared/listing/useReferenceLists';
import { useSearchHeader } from '../shared/listing/useSearchHeader';

const sorts = {
  relevance: 'Destacados',
  new: 'Más nuevos',
  likes: 'Más likes',
  price_asc: 'Menor precio',
  price_desc: 'Mayor precio',
};

/** Without params the page uses the filters in the store. This clears them if another route has stored them. */
function useClearOtherFilters() {
  const store = useStore() as AppStore;
  const { name } = useRoute();
  // A layout effect runs before the ordinary effects of the same commit, so those already find the
  // filters cleared.
  useLayoutEffect(() => {
    const { buyFilters, filtersFrom } = store.getState().product;
    // Empty filters need no clearing, so nothing is dispatched for them, whichever route they came
    // from.
    if (filtersFrom !== name && Object.keys(buyFilters).length) store.dispatch(saveFilters({}, name));
  }, [store, name]);
}

/** The functions for the search field and the back button in the header. */
function useHeaderActions() {
  const { key, params } = useRoute<RouteProp<BuyRoutes, 'BuyProducts'>>();
  const navigation = useNavigation();
  const { dispatch, getState } = useStore() as AppStore;

  const products = (text: string) => {
    const { brand, query = null } = productSearchFor(text, getState());
    const { buyFilters } = getState().product;
    // `query` falls back to null, so a text that names a brand removes the earlier query and sets
    // `brands` to that one id. Without a brand the spread adds nothing, and brands chosen earlier
    // stay.
    dispatch(saveFilters({ ...buyFilters, query, ...(brand && { brands: [brand] }) }));
  };
  const closets = (text: string) => openClosets(textSearch(text));
  const back = () => {
    const routes = navigation.getState()?.routes ?? [];
    // For the first route the index is 0 - 1 = -1, and for a key that isn't found it is -2. Both
    // give undefined and so an empty name, which the pattern below doesn't match.
    const below = routes[routes.findIndex((route) => route.key === key) - 1]?.name ?? '';
    // The pattern is tied to the start of the name only, so longer names that begin with
    // `SetPrice` or `BuyProducts` count too.
    if (params?.goBack || /^(SetPrice|BuyProducts)/.test(below)) navigation.goBack();
    else navigate('BuyScreen');
    // Runs after either way of leaving, so both branches clear the filters.
    dispatch(saveFilters({}, null));
  };
  return { search: { products, closets }, back };
}

/** A list of products, which a category, a brand, a search or a link can open. */
export default function BuyProducts() {
  const { params } = useRoute<RouteProp<BuyRoutes, 'BuyProducts'>>();
  useClearOtherFilters();
  useReferenceLists();
  useSearchHeader('Productos', useHeaderActions());
  return (
    <ProductListing
      query={productListQuery}
      params={params}
      sorts={sorts}
      filterScreen={params?.filterScreen ?? 'ProductFilterByBuy'}
    />
  );
}
