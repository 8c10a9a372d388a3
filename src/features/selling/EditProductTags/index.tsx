/*
 * Edits the tags of a product. The choice is held as ids, and becomes tag records again only when
 * it is saved.
 */
import { useState } from 'react';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ActionPage } from '../shared/ActionPage';
import { editor, useOffered, type EditorProps } from '../shared/editor';
import { isTagged, TagChooser } from '../shared/TagChooser';

function EditProductTags({ product, change }: EditorProps) {
  useHeader({ title: 'Editar tags' });
  const offered = useOffered(product);
  const [chosen, choose] = useState(() => product.tags.map(({ id }) => id));
  // Undefined until the offer has loaded, which keeps the button disabled. Saving filters this
  // list, so a chosen id that is no longer offered is dropped: with 1 and 2 chosen and 2 and 3
  // offered, only 2 is saved.
  const tags = offered.answer?.tags;
  return (
    <ActionPage
      text="GUARDAR"
      disabled={!tags || !isTagged(tags, chosen)}
      onPress={() => change({ tags: tags?.filter(({ id }) => chosen.includes(id)) })}
    >
      <Ready of={{ ...offered, answer: tags }}>
        {(all) => <TagChooser offered={all} chosen={chosen} onChange={choose} isPublished />}
      </Ready>
    </ActionPage>
  );
}

export default editor(EditProductTags);
