import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import type { ColorRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { ProductImage } from '~/blocks/products/ProductImage';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ColorGrid } from '../shared/ColorGrid';
import { isTagged, TagChooser } from '../shared/TagChooser';

interface PendingProductProps {
  product: ProductRecord;
  colors: ColorRecord[];
  onSave: (product: ProductRecord, tags: number[], color: number) => Promise<void>;
}

/** Lets the seller add the missing tags and the colour of a product. */
export function PendingProduct({ product, colors, onSave }: PendingProductProps) {
  const offered = product.sub_sub_category.tags ?? [];
  const [tags, setTags] = useState(() => product.tags.map(({ id }) => id));
  const [color, setColor] = useState(product.color?.id);
  const [isSaving, setSaving] = useState(false);
  const save = async () => {
    if (color === undefined) return;
    setSaving(true);
    await onSave(product, tags, color);
    setSaving(false);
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
            loading={isSaving}
            disabled={isSaving || color === undefined || !isTagged(offered, tags)}
            onPress={save}
          />
        </View>
      </View>
      <TagChooser
        isPublished
        hint="Taggea tu producto con al menos un tag de cada tipo"
        offered={offered}
        chosen={tags}
        onChange={setTags}
      />
      <View style={styles.color}>
        <CheckedField error={color === undefined ? 'Falta el color' : undefined}>
          <ZofMediumText fontSize={16}>Elige el color principal de la prenda</ZofMediumText>
        </CheckedField>
        <ColorGrid
          beside
          colors={colors}
          chosen={color}
          onChoose={({ id }) => setColor(id === color ? undefined : id)}
        />
      </View>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  page: { rowGap: 24, padding: 20 },
  product: { flexDirection: 'row', alignItems: 'center', columnGap: 20 },
  photo: { width: 110, height: 110, borderRadius: 55 },
  texts: { flex: 1, rowGap: 6 },
  color: { rowGap: 6 },
});
