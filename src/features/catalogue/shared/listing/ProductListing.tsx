import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { ProductSortCode } from '~/base/filters';
import { productFiltersOf, searchTextOf, type ProductListingParams } from '~/base/listings';
import { TextBanner } from '~/blocks/banners/TextBanner';
import type { ProductListQuery } from '~/blocks/listing/queries';
import { useListing } from '~/blocks/listing/useListing';
import { ProductGrid, ProductGridSkeleton } from '~/blocks/products/ProductGrid';
import { EVENT_VIEW_BUY, sendMarketingEvent } from '~/state/core/marketing';
import type { AppState } from '~/state/store';
import { ListingBar, type ListingBarProps } from './ListingBar';
import { ListingFrame } from './ListingFrame';

interface ProductListingProps extends Pick<
  ListingBarProps<object, ProductSortCode, never>,
  'sorts' | 'filterScreen'
> {
  query: ProductListQuery;
  /** The params of the route. Without them the list uses the filters in the store. */
  params?: ProductListingParams;
}

const banner = <TextBanner location="STORE_LOCATIONS" marginHorizontal={10} liveEnabled />;

/** A list of products, with the bar to order and filter it. */
export function ProductListing({ query, params, sorts, filterScreen }: ProductListingProps) {
  const store = useStore<AppState>();
  const opened = useMemo(
    () => params && { filters: productFiltersOf(params), sort: params.sort, text: searchTextOf(params) },
    [params],
  );
  const { list, more, retryMore, ...listing } = useListing(query, {
    opened,
    defaultSort: Object.keys(sorts)[0] as ProductSortCode,
    onFound: () => {
      const state = store.getState();
      sendMarketingEvent(EVENT_VIEW_BUY, { auth: state.auth, products: query.found(state).items });
    },
  });
  return (
    <ListingFrame
      listing={listing}
      skeleton={<ProductGridSkeleton />}
      bar={<ListingBar query={query} sorts={sorts} filterScreen={filterScreen} />}
    >
      <ProductGrid
        ref={list}
        list={listing.items}
        loading={listing.loading}
        onEndReached={more}
        onRetry={retryMore}
        // Loads the next page two screens before the end, so that fast scrolling doesn't have to wait.
        onEndReachedThreshold={2}
        ListHeaderComponent={listing.items?.length ? banner : undefined}
      />
    </ListingFrame>
  );
}
