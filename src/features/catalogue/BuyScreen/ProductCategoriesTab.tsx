/*
 * Offers products by category, by promotion or by a search. A category opens its subcategories,
 * while the other ways lead to the product listing.
 */
import { openProducts } from '~/navigation/openPage';
import { everyPromotion, searchProducts } from './search';
import { useAnswer } from '~/blocks/useAnswer';
import { navigate } from '~/navigation/navigation';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { NotYet } from '~/ui/layout/Ready';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { useSearchField } from '../shared/useSearchField';
import { CategoryList } from './CategoryList';

export function ProductCategoriesTab() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ category }) => category.categoryStruct);
  // Categories already in the store are shown while the request runs, as `loading` matters just
  // for the notice that stands in for an empty list. When the request ends and there are still
  // none, that notice offers a retry.
  const { loading, retry } = useAnswer('categories', () => dispatch(retrieveCategories()));
  const field = useSearchField((text) => dispatch(searchProducts(text)));
  return (
    <>
      <SearchBar {...field} placeholder="Buscar en productos" />
      <ScrollArea>
        <CategoryList
          categories={categories}
          instead={<NotYet failed={!loading} retry={retry} partOfPage />}
          onSelectCategory={(category) => navigate('SubCategories', { category })}
          saleProducts={() => openProducts({ promo: everyPromotion })}
          viewAll={() => openProducts()}
        />
      </ScrollArea>
    </>
  );
}
