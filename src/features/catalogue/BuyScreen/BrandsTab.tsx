/*
 * Shows the featured brands above a list of all brands that can be narrowed by typing. Both lists
 * come from the store, and pressing a brand in either opens its products.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BrandRecord } from '~/base/records/catalogue';
import { openProducts } from '~/navigation/openPage';
import { useAnswer } from '~/blocks/useAnswer';
import { getBrands, getFeaturedBrands } from '~/state/brand/creators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { NotYet } from '~/ui/layout/Ready';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { FeaturedBrands } from './FeaturedBrands';

export function BrandsTab() {
  const dispatch = useAppDispatch();
  const featured = useAppSelector(({ brand }) => brand.featuredBrands);
  const brands = useAppSelector(({ brand }) => brand.brands);
  // Asks for the full list just when the store has none; otherwise `false` takes its place, which
  // `Promise.all` accepts as a finished value. `loading` thus covers both requests.
  const { loading, retry } = useAnswer('brands', () =>
    Promise.all([dispatch(getFeaturedBrands()), brands.length === 0 && dispatch(getBrands())]),
  );
  const [text, setText] = useState('');
  const open = ({ id }: BrandRecord) => openProducts({ brand: id });

  // Serves as the whole tab during the first load and later in place of the full list. Once
  // loading is over, an empty list counts as failed and offers a retry, while missing featured
  // brands don't hold back the rest.
  const missing = <NotYet failed={!loading} retry={retry} partOfPage />;
  // Waits for both requests. If the featured brands came later, they would push the list down under the user's finger.
  if (loading && (brands.length === 0 || featured.length === 0)) return missing;
  return (
    <ScrollArea style={styles.page}>
      <FeaturedBrands brands={featured} onPress={open} />
      <View style={styles.all}>
        {brands.length > 0 ? (
          <BrandPickerList brands={brands} brandText={text} handleChangeBrandText={setText} onPress={open} />
        ) : (
          missing
        )}
      </View>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: 10 },
  all: { marginHorizontal: 10, marginBottom: 20 },
});
