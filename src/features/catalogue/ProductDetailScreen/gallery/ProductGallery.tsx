import { useCallback, useState } from 'react';
import type { ListRenderItemInfo } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { Slides } from '~/ui/carousels/Slides';
import { Press } from '~/ui/press';
import { ProductImage } from '~/blocks/products/ProductImage';
import { PhotoViewer } from './PhotoViewer';

/** The main photo comes first. If there is none, the first entry is undefined, and the user sees a placeholder. */
const photosOf = ({ main_image, secondary_images }: ProductRecord) => [
  main_image?.product_big,
  ...secondary_images.map((photo) => photo.product_big || photo.default_big),
];

/** How long a photo takes to fade in, in milliseconds. */
const FADE = 200;

interface ProductGalleryProps {
  product: ProductRecord;
  width: number;
}

/** The photos of a product, side by side. Pressing one opens them on the whole screen. */
export function ProductGallery({ product, width }: ProductGalleryProps) {
  const [opened, setOpened] = useState<number>();
  const photos = photosOf(product);
  const small = product.main_image?.product_small;
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<string | undefined>) => (
      <Press label={`Ampliar foto ${index + 1}`} activeOpacity={1} onPress={() => setOpened(index)}>
        <ProductImage
          source={item}
          contentFit="contain"
          // If the user comes from a list of products, the small photo is already loaded.
          placeholder={index === 0 ? small : undefined}
          placeholderContentFit="contain"
          transition={FADE}
          style={{ width, height: 1.25 * width }}
        />
      </Press>
    ),
    [width, small],
  );
  return (
    <>
      <Slides items={photos} width={width} renderItem={renderItem} />
      <PhotoViewer photos={photos} opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}
