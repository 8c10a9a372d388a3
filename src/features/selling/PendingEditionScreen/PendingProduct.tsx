/*
 * Holds the form for one product: what the seller picks goes through `change` into `typed`, and
 * the button sends tags and colour together. Saving is possible once a colour is chosen and
 * `isTagged` accepts the tags. When the request succeeds, the parent hears of it through `onSaved`
 * and moves on to the next product; after a failure the form stays as it is.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import type { ColorRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { ProductImage } from '~/blocks/products/ProductImage';
import { useSending } from '~/blocks/sending/useSending';
import { editProduct } from '~/state/product/sellerCreators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ColorGrid } from '../shared/ColorGrid';
import { isTagged, TagChooser } from '../shared/TagChooser';

interface PendingProductProps {
  product: ProductRecord;
  colors: ColorRecord[];
  /**
   * Called after a successful save, with the product as it was loaded, not with the new tags and
   * colour. The caller needs it to know which product is done.
   */
  onSaved: (product: ProductRecord) => void;
}

/** Lets the seller add the missing tags and the colour of a product. */
export function PendingProduct({ product, colors, onSaved }: PendingProductProps) {
  // A category without tags becomes an empty list, so the chooser and `isTagged` both get an
  // array.
  const offered = product.sub_sub_category.tags ?? [];
  // The product id in the key keeps the values and the sending state of one product apart from the
  // next. The form starts from what the product already has, so a product that lacks only its
  // colour keeps its tags.
  const { typed, change, send, isSending } = useSending(`tags of product ${product.id}`, {
    tags: product.tags.map(({ id }) => id),
    color: product.color?.id,
  });
  // `color` is undefined until one is chosen, and again when the chosen one is pressed a second
  // time. In both cases the field shows "Falta el color" and the button is disabled.
  const { tags, color } = typed;
  const save = async () => {
    // The button is already disabled in this case; the check also narrows the type, so that
    // `editProduct` gets a definite colour id.
    if (color === undefined) return;
    const isDone = await send(
      `guardar tus cambios en "${product.title}"`,
      editProduct(product.id, { tags, color }),
    );
    // Without this condition a failed save would remove the product from the list although it is
    // still incomplete.
    if (isDone) onSaved(product);
  };
  return (
    <ScrollArea contentContainerStyle={styles.page}>
      <View style={styles.product}>
        <ProductImage source={product.main_image?.product_medium} style={styles.photo} />
        <View style={styles.texts}>
          <ZofMediumText numberOfLines={3}>{product.title}</ZofMediumText>
          <ZofText>Talle: {product.size.name}</ZofText>
          <ZofText>${formatPrice(product.selling_price)}</ZofText>
          {!!product.sku && <ZofText>SKU: {product.sku}</ZofText>}
          <PrimaryButton
            text="Guardar"
            loading={isSending}
            disabled={isSending || color === undefined || !isTagged(offered, tags)}
            onPress={save}
          />
        </View>
      </View>
      <TagChooser
        isPublished
        hint="Taggea tu producto con al menos un tag de cada tipo"
        offered={offered}
        chosen={tags}
        onChange={(chosen) => change({ tags: chosen })}
      />
      <View style={styles.color}>
        <CheckedField error={color === undefined ? 'Falta el color' : undefined}>
          <ZofMediumText fontSize={16}>Elige el color principal de la prenda</ZofMediumText>
        </CheckedField>
        <ColorGrid
          beside
          colors={colors}
          chosen={color}
          onChoose={({ id }) => change({ color: id === color ? undefined : id })}
        />
      </View>
    </ScrollArea>
  );
}

/**
 * A radius of 55 is half of 110, which makes the photo a circle.
 */
const styles = StyleSheet.create({
  page: { rowGap: 24, padding: 20 },
  product: { flexDirection: 'row', alignItems: 'center', columnGap: 20 },
  photo: { width: 110, height: 110, borderRadius: 55 },
  texts: { flex: 1, rowGap: 6 },
  color: { rowGap: 6 },
});
