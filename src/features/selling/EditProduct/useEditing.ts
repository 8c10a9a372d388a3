import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useAnswer } from '~/blocks/useAnswer';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useInView } from '~/platform/inView';
import { retrieveCategories } from '~/state/category/creators';
import { isFailure } from '~/state/core/ask';
import { useAppSelector } from '~/state/hooks';
import { changeOf, differ } from '~/state/product/changes';
import { getProductById } from '~/state/product/creators';
import { imagesForm } from '~/state/product/forms';
import { editProduct, editProductImages, replaceEditableProduct } from '~/state/product/sellerCreators';
import type { AppStore } from '~/state/store';
import { unsavedQuestion, useChanges, useNewPhotos, whenSaved } from '../shared/unsaved';

/**
 * Loads a product on sale, and saves what the seller has changed. If the product can't be loaded, the copy in the store is
 * used.
 */
export function useEditing(productId: number) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const saved = useAppSelector((state) => state.product.selectedProduct[productId]);
  const { typed, forget, send, isSending } = useChanges(productId);
  const photos = useNewPhotos(saved);

  const load = useAnswer(productId, async (id) => {
    // Loads the conditions that each category allows, for the page `EditProductCondition`.
    void dispatch(retrieveCategories());
    await whenSaved(id);
    const last = await dispatch(getProductById(id));
    return !isFailure(last) || !!getState().product.selectedProduct[id] || undefined;
  });
  const product = useMemo(
    // Undefined means that the product keeps its agreement with a supplier, see `relationOf`.
    () => saved && { ...saved, partnerRelation: undefined, ...typed.changes },
    [saved, typed.changes],
  );
  const loaded = load.answer && product;
  // The pages that open from here change the product in the store. Another one may have been edited there meanwhile.
  const isInView = useInView();
  useEffect(() => {
    if (isInView && loaded) dispatch(replaceEditableProduct(loaded));
  }, [isInView, loaded, dispatch]);

  const isChanged = !!saved && !!product && differ(saved, product);
  useLeavingQuestion(isChanged && !isSending, unsavedQuestion, forget);

  const saveAll = async (edited: ProductRecord) => {
    const { files } = photos.waiting;
    const sent = files.length > 0 && (await dispatch(editProductImages(productId, imagesForm(files))));
    if (sent && isFailure(sent)) return sent;
    photos.forget();
    return dispatch(editProduct(productId, changeOf(edited)));
  };
  const save = (edited: ProductRecord) =>
    send(`guardar tus cambios en "${edited.title}"`, saveAll(edited), {
      onDone: () => navigation.goBack(),
    });
  return { load: { ...load, answer: loaded }, save, isSending };
}
