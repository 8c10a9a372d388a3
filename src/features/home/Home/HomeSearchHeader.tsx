import { BUY_CLOSETS_PARAMS, BUY_PRODUCTS_PARAMS, encodedQuery } from '../../../base/listings';
import { navigate } from '../../../navigation/navigation';
import { searchOf } from '../../../state/brand/selectors';
import { useAppDispatch } from '../../../state/hooks';
import type { SearchTab } from '../../../state/searches/creators';
import type { AppThunk } from '../../../state/store';
import { SearchHeader } from '../../../ui/search/SearchHeader';

const search =
  (searchText: string, tab: SearchTab): AppThunk =>
  (_, getState) => {
    if (tab === 'products') {
      const params = { ...BUY_PRODUCTS_PARAMS, ...searchOf(searchText, getState()), searchText };
      navigate('Comprar', { screen: 'BuyProducts', params });
    } else {
      const params = { ...BUY_CLOSETS_PARAMS, query: encodedQuery(searchText), searchText };
      navigate('Comprar', { screen: 'BuyClosets', params });
    }
  };

export function HomeSearchHeader() {
  const dispatch = useAppDispatch();
  return <SearchHeader hideBackButton onSearch={(text, tab) => dispatch(search(text, tab))} />;
}
