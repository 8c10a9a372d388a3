/*
 * Offers the brands that `useOffered` finds for the product, and hands the chosen one to `change`.
 */
import { BrandPage } from '../shared/BrandPage';
import { editor, useOffered, type EditorProps } from '../shared/editor';

function EditProductBrand({ product, change }: EditorProps) {
  const { answer, ...load } = useOffered(product);
  return (
    <BrandPage {...load} title="Editar marca" rows={answer?.brands} onChoose={(brand) => change({ brand })} />
  );
}

export default editor(EditProductBrand);
