import { textSearch, type ProductListingParams } from '~/base/listings';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { openProducts } from '~/navigation/openPage';
import { CategoryRow } from '../shared/CategoryRow';
import { useSearchField } from '../shared/useSearchField';
import { pictureOf } from './pictures';

/**
 * The name is compared before it is put in capitals, so only the exact "Bebés" gets a second line
 * with the ages.
 */
const labelOf = (name: string) => name.toUpperCase() + (name === 'Bebés' ? '\n0-12 meses' : '');

export default function SubCategories() {
  const { id, name, sub_categories } = useParams<'SubCategories'>().category;
  useHeader({ title: name, right: ShopButtons });
  // Without `params` this opens the whole category; a search adds its text to the same category.
  const open = (params?: ProductListingParams) => openProducts({ category: id, ...params });
  const field = useSearchField((text) => open(textSearch(text)));
  // Filtered before the rows are drawn, so that `last` marks the last visible row.
  const offered = sub_categories.filter(({ disabled_shop }) => !disabled_shop);
  return (
    <ScreenSafeArea>
      <SearchBar {...field} placeholder={`Buscar en ${name.toLowerCase()}`} />
      <ScrollArea>
        <CategoryRow name="VER TODO" icon="chevron-right" onPress={() => open()} />
        {offered.map((subCategory, i) => (
          <CategoryRow
            key={subCategory.id}
            name={labelOf(subCategory.name)}
            icon={pictureOf(name, subCategory.name)}
            onPress={() => navigate('SubSubCategories', { subCategory, categoryId: id, categoryName: name })}
            last={i === offered.length - 1}
          />
        ))}
      </ScrollArea>
    </ScreenSafeArea>
  );
}
