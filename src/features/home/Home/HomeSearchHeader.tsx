/*
 * Places the search header on the home page and sends each search to the tab for buying. The
 * search is a thunk because the target depends on the store: products open by brand or by text,
 * closets by text alone.
 */
import { BUY_CLOSETS_PARAMS, textSearch } from '~/base/listings';
import { navigate } from '~/navigation/navigation';
import { productSearchFor } from '~/state/brand/selectors';
import { useAppDispatch } from '~/state/hooks';
import type { SearchTab } from '~/state/searches/creators';
import type { AppThunk } from '~/state/store';
import { openProductsInBuyTab } from '~/navigation/openPage';
import { SearchHeader } from '~/blocks/search/SearchHeader';

const search =
  (text: string, tab: SearchTab): AppThunk =>
  (_, getState) => {
    if (tab === 'products') openProductsInBuyTab(productSearchFor(text, getState()));
    else {
      // The text is spread last, so it wins over a default with the same key.
      const params = { ...BUY_CLOSETS_PARAMS, ...textSearch(text) };
      navigate('Comprar', { screen: 'BuyClosets', params });
    }
  };

export function HomeSearchHeader() {
  const dispatch = useAppDispatch();
  return <SearchHeader hideBackButton onSearch={(text, tab) => dispatch(search(text, tab))} />;
}
