/*
 * Renders the selling step in which the user tags the product. The offered tags belong to the
 * sub-sub-category, and the chosen ones start from the draft. Changes stay in local state until
 * `keep` stores them, on continuing or through useLeaving.
 */
import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setTags } from '~/state/sell/creators';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ActionPage } from '../shared/ActionPage';
import { step, type StepProps } from '../shared/step';
import { isTagged, TagChooser } from '../shared/TagChooser';
import { useKindLists } from '../shared/useKindLists';
import { useLeaving } from '../shared/useLeaving';

function TagsSelection({ draft }: StepProps<'selectedSubSubCategory'>) {
  useHeader({ title: 'Taggea tu producto' });
  const dispatch = useAppDispatch();
  const lists = useKindLists(draft.selectedSubSubCategory.id);
  const [chosen, choose] = useState(draft.tags);
  // Undefined until the lists are there, which also keeps the button disabled. Ready gets these
  // tags in place of the whole answer, so its child function receives the tags alone.
  const tags = lists.answer?.tags;
  const keep = () => dispatch(setTags(chosen));
  useLeaving(keep);
  const goOn = () => {
    keep();
    navigate('ColorSelection');
  };
  return (
    <ActionPage disabled={!tags || !isTagged(tags, chosen)} onPress={goOn}>
      <Ready of={{ ...lists, answer: tags }}>
        {(all) => <TagChooser offered={all} chosen={chosen} onChange={choose} />}
      </Ready>
    </ActionPage>
  );
}

export default step(TagsSelection, 'selectedSubSubCategory');
