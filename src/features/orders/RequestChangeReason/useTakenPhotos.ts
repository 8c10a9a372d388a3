import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { resizeImage } from '~/platform/resizeImage';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { cleanProductImagesToChange } from '~/state/order/exchangeCreators';
import type { ChangePhoto } from '~/state/order/state';

/**
 * Resizes the photos that the user has taken on the photo page. Then it calls `onReady` with them and with the
 * index of the product to which they belong.
 */
export function useTakenPhotos(onReady: (index: number, photos: ChangePhoto[]) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<Routes, 'RequestChangeReason'>>();
  const { index } = useParams<'RequestChangeReason'>();
  const taken = useAppSelector(({ order }) => order.changeImages);
  const [isBroken, setBroken] = useState(false);
  const resizing = index !== undefined && taken.length > 0;

  const takeIn = useEffectEvent((resized: PromiseSettledResult<ChangePhoto>[]) => {
    const photos = resized.flatMap((each) => (each.status === 'fulfilled' ? each.value : []));
    onReady(index!, photos);
    setBroken(photos.length < resized.length);
    navigation.setParams({ index: undefined });
    dispatch(cleanProductImagesToChange());
  });
  useEffect(() => {
    if (!resizing) return;
    let isOld = false;
    void Promise.allSettled(taken.map((photo) => resizeImage(photo))).then((all) => isOld || takeIn(all));
    return () => {
      isOld = true;
    };
  }, [resizing, taken]);
  // Remove the photos from the store when the page closes, so that the next exchange doesn't get them.
  useEffect(() => () => void dispatch(cleanProductImagesToChange()), [dispatch]);

  return { resizing, isBroken, forgive: () => setBroken(false) };
}
