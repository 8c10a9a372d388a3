import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Failure } from '~/state/core/client';
import { errorMessage } from '~/state/core/failure';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { isPublishing, publish } from '~/state/sell/creators';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { PageHeader } from '../shared/PageHeader';
import { step } from '../shared/step';
import { ReviewPhotos } from './ReviewPhotos';
import { ReviewSummary, type Reviewed } from './ReviewSummary';
import { WaitingView } from './WaitingView';

const whyNot = (error: Failure) =>
  errorMessage(error)?.includes('Main image is null')
    ? 'Hubo un error con las imágenes que cargaste, por favor, volve a subir las imágenes e intentá de nuevo.'
    : 'No se pudo cargar tu producto. Por favor intenta nuevamente apretando el botón Publicar.';

/** The last look at a product before it is sent. The upload may have been begun by an earlier visit. */
function ReviewAndPublish({ draft }: { draft: Reviewed }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOnItsWay = useAppSelector(isPublishing);
  const { error } = draft;
  const [knownError, setKnownError] = useState(error);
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
        </>
      )}
      <ErrorModal
        visible={isFocused && error !== null && error !== knownError}
        onClose={() => setKnownError(error)}
        message={error && whyNot(error)}
      />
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
