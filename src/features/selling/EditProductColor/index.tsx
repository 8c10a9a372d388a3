/*
 * Offers the colours from `useColors`, and hands the chosen one to `change` as the product's main
 * colour.
 */
import { ColorPage } from '../shared/ColorPage';
import { editor, type EditorProps } from '../shared/editor';
import { useColors } from '../shared/useColors';

const EditProductColor = ({ change }: EditorProps) => (
  <ColorPage
    beside
    title="Editar color principal"
    colors={useColors()}
    onChoose={(color) => change({ color })}
  />
);

export default editor(EditProductColor);
