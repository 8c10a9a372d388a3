import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useParams } from '~/navigation/useParams';
import { useAppSelector } from '~/state/hooks';
import { changeOf, hasUnsentChanges } from '~/state/product/changes';
import { editProduct, replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppState } from '~/state/store';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { useSaving } from '../shared/useSaving';
import { Photos } from './Photos';
import { Summary } from './Summary';
import { unsavedQuestion } from '../shared/unsavedQuestion';
import { useProductToEdit } from './useProductToEdit';

/**
 * Shows a published product, with a button to edit each of its fields. The changes are sent together when the
 * seller presses "GUARDAR". Only new photos are sent at once.
 */
export default function EditProduct() {
  useHeader({ title: 'Editar producto' });
  const load = useProductToEdit(useParams<'EditProduct'>().productId);
  const { save, isSaving, dialog } = useSaving();
  const store = useStore<AppState>();
  // While the changes are being saved she can leave, because then they aren't lost.
  useLeavingQuestion(useAppSelector(hasUnsentChanges) && !isSaving, unsavedQuestion);
  // When the page closes, she has agreed to lose them, or `useSaving` has them.
  useEffect(
    () => () => {
      const { savedProduct } = store.getState().product;
      if (savedProduct) store.dispatch(replaceEditableProduct(savedProduct));
    },
    [store],
  );
  return (
    <ScreenSafeArea>
      {isSaving ? (
        <Loader />
      ) : (
        <Ready of={load}>
          {(product) => (
            <>
              <ScrollArea contentContainerStyle={styles.page}>
                <Photos product={product} />
                <Summary product={product} />
              </ScrollArea>
              <PrimaryButton
                text="GUARDAR"
                onPress={() => save(product, editProduct(product.id, changeOf(product)))}
                style={styles.button}
              />
            </>
          )}
        </Ready>
      )}
      {dialog}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { rowGap: 12, padding: 20 },
  button: { marginVertical: 15, marginHorizontal: 20 },
});
