/*
 * Shows the carousels with data taken from the store, and with the loading and empty states. It
 * requests nothing itself, so until the lists are loaded the slices are undefined.
 */
import { View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { ClosetCarouselSection } from '~/blocks/closets/ClosetCarouselSection';
import { ProductCarouselSection } from '~/blocks/products/ProductCarouselSection';
import { Sample } from '../Sample';

/**
 * Gives the carousels a handler to call, with no effect.
 */
const open = () => undefined;

/**
 * Uses the products and closets that the section "Tarjetas" has loaded, but not the first ones, which are
 * visible there.
 */
export default function Carousels() {
  // Takes the items at 20 to 27, eight at most; with 20 or fewer loaded the result is an empty
  // array. The slice is made outside the selector, which would otherwise return a new array each
  // time and look changed.
  const products = useAppSelector(({ product }) => product.products.items)?.slice(20, 28);
  const closets = useAppSelector(({ user }) => user.users.items)?.slice(6, 9);
  const all = { onViewAllPress: open };
  return (
    <View style={{ marginHorizontal: -16 }}>
      <Sample title="ProductCarouselSection">
        <ProductCarouselSection title="Elegidos para vos" products={products} onEditTarget={open} {...all} />
        <ProductCarouselSection
          title="Más productos de una vendedora con un nombre largo"
          products={products?.slice(0, 1)}
          isCloset
          {...all}
        />
        <ProductCarouselSection title="Cargando" isLoading {...all} />
        <ProductCarouselSection title="Sin productos" products={[]} {...all} />
      </Sample>
      <Sample title="ClosetCarouselSection">
        <ClosetCarouselSection title="Vestidores para seguir" closets={closets} {...all} />
      </Sample>
    </View>
  );
}
