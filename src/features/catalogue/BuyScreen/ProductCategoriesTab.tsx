import { navigate } from '~/navigation/navigation';
import { retrieveCategories } from '~/state/category/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { NotYet } from '~/ui/layout/NotYet';
import { everyPromotion, openProducts, searchProducts } from '~/blocks/listing/openListing';
import { useSearchField } from '../shared/useSearchField';
import { CategoryList } from './CategoryList';
import { useLoading } from './useLoading';

export function ProductCategoriesTab() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ category }) => category.categoryStruct);
  const { loading, load } = useLoading(() => dispatch(retrieveCategories()));
  const field = useSearchField((text) => dispatch(searchProducts(text)));
  return (
    <>
      <SearchBar {...field} placeholder="Buscar en productos" />
      <ScrollArea>
        <CategoryList
          categories={categories}
          instead={<NotYet loading={loading} onRetry={load} />}
          onSelectCategory={(category) => navigate('SubCategories', { category })}
          saleProducts={() => openProducts({ promo: everyPromotion })}
          viewAll={() => openProducts()}
        />
      </ScrollArea>
    </>
  );
}
