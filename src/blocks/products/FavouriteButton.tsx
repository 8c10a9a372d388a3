/*
 * Draws a product's heart, which changes at once on a press and goes back if the request fails.
 * Whether it is filled starts from `useIsFavourite`, with `useOptimisticSwitch` on top, while the
 * number comes from `useCount` and is local to each button. A press passes the auth guard, is
 * dropped while the profile is loading, and otherwise changes the count and dispatches the action.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useStore } from 'react-redux';
import type { ProductRecord } from '~/base/records/product';
import { useAppDispatch } from '~/state/hooks';
import { addToFavourites, removeFromFavourites } from '~/state/profile/creators';
import type { AppState } from '~/state/store';
import { useAuthGuard } from '../guard/authGuard';
import { useIsFavourite } from '../guard/useIdsSync';
import { useOptimisticSwitch } from '~/ui/useOptimisticSwitch';
import { CountButton } from './CountButton';

interface FavouriteButtonProps {
  product: ProductRecord;
  productId: number;
  /** The count that came from the server with the product. */
  count: number;
  noCounter?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The server's count, plus what the user has changed with this button since that count arrived. */
function useCount(count: number): [shown: number, add: (step: number) => void] {
  // The steps are valid only for the count they were made on. After a like on 3 the button shows
  // 4; when the server then sends 4, `since` no longer matches and the steps count as 0.
  const [touched, setTouched] = useState({ since: count, steps: 0 });
  const steps = touched.since === count ? touched.steps : 0;
  const add = (step: number) =>
    setTouched((last) => ({ since: count, steps: (last.since === count ? last.steps : 0) + step }));
  // Removing a favourite while the server's count is still 0 would otherwise show -1.
  return [Math.max(0, count + steps), add];
}

export function FavouriteButton({ product, productId, count, noCounter, style }: FavouriteButtonProps) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const { validateWithCallback } = useAuthGuard();
  const [shown, add] = useCount(count);
  const [selected, turn] = useOptimisticSwitch(useIsFavourite(productId), async (on) => {
    const step = on ? 1 : -1;
    add(step);
    const last = await dispatch(
      on ? addToFavourites(productId, product, store.getState().auth) : removeFromFavourites(productId),
    );
    const failed = on ? addToFavourites.errored : removeFromFavourites.errored;
    // A failure arrives here as the action that `dispatch` resolves to, so it is recognised by its
    // type, and the step is taken back.
    if (failed.match(last)) add(-step);
  });
  const press = () =>
    validateWithCallback(() => {
      // Read when the callback runs and not at render, so that a press sees a request that has
      // begun since.
      if (!store.getState().profile.loading) turn();
    });
  return (
    <CountButton
      label={selected ? 'Sacar de favoritos' : 'Agregar a favoritos'}
      icon={selected ? 'favourite-dark' : 'heart'}
      count={noCounter ? undefined : shown}
      onPress={press}
      style={style}
    />
  );
}
