/*
 * Offers the sizes that `useOffered` finds for the product, and hands the chosen one to `change`.
 */
import { ChoicePage } from '../shared/ChoicePage';
import { editor, useOffered, type EditorProps } from '../shared/editor';

function EditProductSize({ product, change }: EditorProps) {
  const { answer, ...load } = useOffered(product);
  return (
    <ChoicePage {...load} title="Editar talle" rows={answer?.sizes} onChoose={(size) => change({ size })} />
  );
}

export default editor(EditProductSize);
