/*
 * Lists closets that match the route's params and puts a search field, a sort and filter bar and a
 * back button around them. The params are turned into filters, a sort and a text, which
 * `useListing` takes as the opening state. A closet search from the header changes the filters in
 * the store, while a product search opens another page.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { closetFiltersOf, encodedQuery, searchTextOf } from '~/base/listings';
import { ClosetList } from '~/blocks/closets/ClosetList';
import { openProducts } from '~/navigation/openPage';
import { closetListQuery } from '~/blocks/listing/queries';
import { useListing } from '~/blocks/listing/useListing';
import type { BuyRoutes } from '~/navigation/catalogue';
import { navigate } from '~/navigation/navigation';
import { productSearchFor } from '~/state/brand/selectors';
import type { AppStore } from '~/state/store';
import { saveFilters } from '~/state/users/creators';
import { ListingBar } from '../shared/listing/ListingBar';
import { ListingFrame } from '../shared/listing/ListingFrame';
import { useSearchHeader } from '../shared/listing/useSearchHeader';

const sorts = { best: 'Mejores vendedoras', popular: 'Más seguidores', new: 'Más nuevos' };
/**
 * Created once outside the component, so each render passes the same element and React needn't
 * render the bar again because of its parent.
 */
const bar = <ListingBar query={closetListQuery} sorts={sorts} filterScreen="ClosetFilterBy" />;

/** The functions for the search field and the back button in the header. */
function useHeaderActions() {
  const { params } = useRoute<RouteProp<BuyRoutes, 'BuyClosets'>>();
  const navigation = useNavigation();
  const { dispatch, getState } = useStore() as AppStore;

  const products = (text: string) => openProducts(productSearchFor(text, getState()));
  // Reads the store at the time of the search, so the other filters chosen since the last render
  // are kept and just `query` is replaced.
  const closets = (text: string) =>
    dispatch(saveFilters({ ...getState().user.buyFilters, query: encodedQuery(text) }));
  const back = () => {
    // The navigator for publishing has no `BuyScreen`. A seller comes here from there to compare prices.
    const isPublishing = !navigation.getState()?.routeNames.includes('BuyScreen');
    // If there is no navigation state, `isPublishing` is true as well, so this goes back instead
    // of naming a route that may not exist.
    if (params?.goBack || isPublishing) navigation.goBack();
    else navigate('BuyScreen');
  };
  return { search: { products, closets }, back };
}

/** A list of closets, by type, by promotion or by a search for their name. */
export default function BuyClosets() {
  const { params } = useRoute<RouteProp<BuyRoutes, 'BuyClosets'>>();
  useSearchHeader('Vestidores', useHeaderActions());
  // Keeps the same object until the params change. Built inline, it would be new in each render
  // and look like a new opening to code that compares by reference.
  const opened = useMemo(
    () => ({
      filters: closetFiltersOf(params ?? {}),
      sort: params?.sort ?? null,
      text: searchTextOf(params ?? {}),
    }),
    [params],
  );
  const { list, more, retryMore, ...listing } = useListing(closetListQuery, { opened });
  return (
    <ListingFrame listing={listing} bar={bar}>
      <ClosetList
        listRef={list}
        list={listing.items}
        loading={listing.loading}
        onEndReached={more}
        onRetry={retryMore}
      />
    </ListingFrame>
  );
}
