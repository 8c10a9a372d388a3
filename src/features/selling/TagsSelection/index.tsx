import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setTags } from '~/state/sell/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Ready } from '../shared/Ready';
import { step, type StepProps } from '../shared/step';
import { isTagged, TagChooser } from '../shared/TagChooser';
import { useKindLists } from '../shared/useKindLists';

function TagsSelection({ draft }: StepProps<'selectedSubSubCategory'>) {
  useHeader({ title: 'Taggea tu producto' });
  const dispatch = useAppDispatch();
  const lists = useKindLists(draft.selectedSubSubCategory.id);
  const [chosen, setChosen] = useState<number[]>([]);
  const goOn = () => {
    dispatch(setTags(chosen));
    navigate('ColorSelection');
  };
  return (
    <ScreenSafeArea>
      <Ready of={lists}>
        {({ tags }) => (
          <ScrollArea contentContainerStyle={styles.page}>
            <TagChooser offered={tags} chosen={chosen} onChange={setChosen} />
            <PrimaryButton text="CONTINUAR" disabled={!isTagged(tags, chosen)} onPress={goOn} />
          </ScrollArea>
        )}
      </Ready>
    </ScreenSafeArea>
  );
}

export default step(TagsSelection, 'selectedSubSubCategory');

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', rowGap: 30, padding: 20 },
});
