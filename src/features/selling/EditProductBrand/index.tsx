import { useState } from 'react';
import { matching } from '~/base/search';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { ChoicePage } from '../shared/ChoicePage';
import { editor, useOffered, type EditorProps } from '../shared/editor';

function EditProductBrand({ product, change }: EditorProps) {
  const { answer, ...load } = useOffered(product);
  const [text, setText] = useState('');
  return (
    <ChoicePage
      {...load}
      title="Editar marca"
      rows={answer && matching(answer.brands, text, ({ name }) => name)}
      onChoose={(brand) => change({ brand })}
    >
      <SearchBar placeholder="Buscar marca" value={text} onChangeText={setText} />
    </ChoicePage>
  );
}

export default editor(EditProductBrand);
