import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { editProduct } from '~/state/product/sellerCreators';
import type { ProductChange } from '~/state/product/service';

/** Every field goes along, changed or not. */
const changeOf = (product: ProductRecord): ProductChange => ({
  description: product.description,
  condition: product.condition,
  originalPrice: product.original_price,
  sellingPrice: product.selling_price,
  subSubCategory: product.sub_sub_category.id,
  brand: product.brand.id,
  size: product.size.id,
  color: product.color?.id ?? null,
  tags: product.tags.map(({ id }) => id),
  sku: product.sku ?? null,
  partnerRelation: product.partnerRelation?.id ?? null,
});

export function useSaving() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { show, dialog } = useErrorDialog();
  const [isSaving, setSaving] = useState(false);
  const save = async (product: ProductRecord) => {
    setSaving(true);
    const last = await dispatch(editProduct(product.id, changeOf(product)));
    setSaving(false);
    if (isFailure(last)) show();
    else if (navigation.isFocused()) navigation.goBack();
  };
  return { save, isSaving, dialog };
}
