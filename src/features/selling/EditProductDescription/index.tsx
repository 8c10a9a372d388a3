/*
 * Edits the description in local state, which reaches `change` only when the seller presses the
 * button. An empty text, or one above `LONGEST_DESCRIPTION`, can't be saved.
 */
import { useState } from 'react';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useHeader } from '~/ui/header/useHeader';
import { ActionPage } from '../shared/ActionPage';
import { DescriptionField, DescriptionRules, LONGEST_DESCRIPTION } from '../shared/DescriptionField';
import { editor, type EditorProps } from '../shared/editor';
import { unsavedQuestion } from '../shared/unsaved';

function EditProductDescription({ product, change }: EditorProps) {
  useHeader({ title: 'Editar descripción' });
  const [description, write] = useState(product.description ?? '');
  // A missing description counts as an empty text on both sides, so a product without one isn't
  // seen as changed before she types.
  useLeavingQuestion(description !== (product.description ?? ''), unsavedQuestion);
  return (
    <ActionPage
      text="GUARDAR"
      disabled={!description || description.length > LONGEST_DESCRIPTION}
      onPress={() => change({ description })}
    >
      <DescriptionField value={description} onChangeText={write} />
      <DescriptionRules />
    </ActionPage>
  );
}

export default editor(EditProductDescription);
