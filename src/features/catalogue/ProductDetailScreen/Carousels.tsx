/*
 * Fills three carousels below a product, each from its own request, whose result is read back from
 * `carousels` on the product in the store. `near` starts the requests for the seller and the
 * brand, and the one for the category follows once the brand's is no longer waiting. Each title
 * leads to a page with the full selection.
 */
import { memo, useCallback } from 'react';
import { query } from '~/base/address';
import { OTHER_BRAND } from '~/base/labels/products';
import { getProductsByUserId, getRelatedProducts } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import { ProductCarouselSection } from '~/blocks/products/ProductCarouselSection';
import { openCloset, openProductsOnTop } from '~/navigation/openPage';
import { useSection } from '../shared/useSection';

/**
 * Sent as the page size of each of the three requests.
 */
const AMOUNT = 8;

/**
 * `near` holds the requests back until it turns true.
 */
interface CarouselsProps {
  product: SelectedProduct;
  near: boolean;
}

/** More products of the same seller, of the same brand and of the same category. */
export const Carousels = memo(function Carousels({ product, near }: CarouselsProps) {
  // `carousels` is undefined until a first result has come, hence the optional access below.
  const { id, user, brand, sub_sub_category: category, carousels } = product;
  const ofSeller = useSection(near, carousels?.user, () => getProductsByUserId(user.id, id, AMOUNT));
  // The last argument names the list in `carousels` that the result belongs to. It has to match
  // the one read in the same call, or the section would not find its products.
  const ofBrand = useSection(near, carousels?.brand, () =>
    getRelatedProducts(id, query({ pageSize: AMOUNT, 'brand[]': brand.id }), 'brand'),
  );
  // Depends on the brand's state rather than on `near`. That state is 'waiting' before the brand's
  // request as well as during it, so this request can't start ahead of it.
  const ofKind = useSection(ofBrand !== 'waiting', carousels?.sub_category, () =>
    getRelatedProducts(
      id,
      query({ pageSize: AMOUNT, 'sub_category[]': category.sub_category.id }),
      'sub_category',
    ),
  );
  // These handlers depend on ids alone, so they stay the same when the product is loaded again and
  // its object is replaced.
  const openSeller = useCallback(() => openCloset(user.id), [user.id]);
  const openBrand = useCallback(() => openProductsOnTop({ brand: brand.id }), [brand.id]);
  const openCategory = useCallback(() => openProductsOnTop({ sub_sub_category: category.id }), [category.id]);
  return (
    <>
      <ProductCarouselSection
        isCloset
        title={`Más productos de ${user.username}`}
        products={carousels?.user}
        isLoading={ofSeller === 'waiting'}
        onViewAllPress={openSeller}
      />
      {/* Products whose brands aren't listed have nothing in common. */}
      {brand.name && brand.name !== OTHER_BRAND && (
        <ProductCarouselSection
          title={`Más productos de ${brand.name}`}
          products={carousels?.brand}
          isLoading={ofBrand === 'waiting'}
          onViewAllPress={openBrand}
        />
      )}
      <ProductCarouselSection
        title={`Ver más ${category.name}`}
        products={carousels?.sub_category}
        isLoading={ofKind === 'waiting'}
        onViewAllPress={openCategory}
      />
    </>
  );
});
