import { StyleSheet } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { isPublishing, publish } from '~/state/sell/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PageHeader } from '../shared/PageHeader';
import { step } from '../shared/step';
import { ReviewPhotos } from './ReviewPhotos';
import { ReviewSummary, type Reviewed } from './ReviewSummary';
import { WaitingView } from './WaitingView';

/**
 * The last step of publishing: the seller checks the product and sends it. The upload continues when she leaves the
 * page, so it may already be running when the page opens. `PublishingResult` tells her how it ends.
 */
function ReviewAndPublish({ draft }: { draft: Reviewed }) {
  const dispatch = useAppDispatch();
  const isOnItsWay = useAppSelector(isPublishing);
  return (
    <ScreenSafeArea>
      <PageHeader title="Revisá y publicá" />
      {isOnItsWay ? (
        <WaitingView />
      ) : (
        <>
          <ScrollArea contentContainerStyle={styles.content}>
            <ReviewPhotos photos={draft.images} />
            <ReviewSummary draft={draft} />
          </ScrollArea>
          <PrimaryButton text="PUBLICAR" onPress={() => dispatch(publish())} style={styles.button} />
          {draft.error && (
            <UnderlinedLinkButton
              text="Publicar otro producto"
              onPress={() => navigate('ImageSelection')}
              style={styles.other}
            />
          )}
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
  other: { alignSelf: 'center', marginBottom: 10 },
});
