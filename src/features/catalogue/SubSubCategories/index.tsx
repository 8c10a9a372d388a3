/*
 * Lists what a subcategory is divided into, below a search bar and a row for all of it. The
 * subcategory arrives whole in the route's parameters, together with the id and name of its
 * category, so the page needs no request. Each way out goes through `open`, which leads to a list
 * of products.
 */
import { StyleSheet } from 'react-native';
import { textSearch, type ProductListingParams } from '~/base/listings';
import { useParams } from '~/navigation/useParams';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { openProducts } from '~/navigation/openPage';
import { useSearchField } from '../shared/useSearchField';

export default function SubSubCategories() {
  // The category's id is needed for the query and its name for the header, as the subcategory is
  // used for neither.
  const { subCategory, categoryId, categoryName } = useParams<'SubSubCategories'>();
  const { id, name, sub_sub_categories } = subCategory;
  useHeader({ title: `${categoryName} - ${name}`, right: ShopButtons });
  const open = (params?: ProductListingParams) =>
    openProducts({ category: categoryId, sub_category: id, ...params });
  const field = useSearchField((text) => open(textSearch(text)));
  return (
    <ScreenSafeArea>
      <SearchBar {...field} placeholder={`Buscar en ${name.toLowerCase()}`} />
      <ScrollArea contentContainerStyle={styles.list}>
        <Press onPress={() => open()} style={styles.row}>
          <ZofMediumText fontSize={16}>VER TODO</ZofMediumText>
          <Picture name="chevron-right" size={24} style={styles.chevron} />
        </Press>
        {sub_sub_categories
          .filter(({ disabled_shop }) => !disabled_shop)
          .map((one) => (
            <Press key={one.id} onPress={() => open({ sub_sub_category: one.id })} style={styles.row}>
              <ZofText fontSize={16}>{one.name}</ZofText>
            </Press>
          ))}
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 10, paddingBottom: 20 },
  row: {
    padding: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.zofRed,
  },
  chevron: { position: 'absolute', right: 40 },
});
