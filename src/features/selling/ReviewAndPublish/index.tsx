import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { uploadOf } from '~/state/sell/state';
import { publish } from '~/state/sell/uploads';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PageHeader } from '../shared/PageHeader';
import { step } from '../shared/step';
import { FailedActions } from './FailedActions';
import { ReviewPhotos } from './ReviewPhotos';
import { ReviewSummary, type Reviewed } from './ReviewSummary';
import { UnknownView, WaitingView } from './WaitingView';

/**
 * The last step of publishing: the seller checks the product and sends it. The upload continues when she leaves the
 * page, so it may already be running when the page opens. `PublishingResult` tells her how it ends.
 */
function ReviewAndPublish({ draft }: { draft: Reviewed }) {
  const dispatch = useAppDispatch();
  const upload = useAppSelector((state) => uploadOf(state)?.state);
  return (
    <ScreenSafeArea>
      <PageHeader title="Revisá y publicá" />
      {upload === 'running' && <WaitingView />}
      {upload === 'unknown' && <UnknownView />}
      {(!upload || upload === 'failed') && (
        <>
          <ScrollArea contentContainerStyle={styles.content}>
            <ReviewPhotos photos={draft.images} />
            <ReviewSummary draft={draft} />
          </ScrollArea>
          <PrimaryButton text="PUBLICAR" onPress={() => dispatch(publish())} style={styles.button} />
          {upload && <FailedActions draftKey={draft.key} />}
        </>
      )}
    </ScreenSafeArea>
  );
}

export default step(
  ReviewAndPublish,
  'selectedCategory',
  'selectedSubCategory',
  'selectedSubSubCategory',
  'brand',
  'size',
  'condition',
);

const styles = StyleSheet.create({
  content: { rowGap: 20, padding: 20 },
  button: { marginVertical: 15, marginHorizontal: 20 },
});
