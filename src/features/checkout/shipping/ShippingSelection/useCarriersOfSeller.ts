import { useIsFocused } from '@react-navigation/native';
import type { CarrierRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMultiCarriers } from '~/state/users/cartCreators';

const none: CarrierRecord[] = [];

/** With whom a seller sends. The purchase begins with it; what couldn't be read then is asked for here. */
export function useCarriersOfSeller(sellerId: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const sellersIds = useAppSelector(({ checkout }) => checkout.sellersIds);
  const known = useAppSelector(({ user }) => user.sellersCarriers[sellerId]);
  const asked = useAnswer(isFocused && !known ? 'carriers' : undefined, async () => {
    const last = await dispatch(getMultiCarriers(sellersIds));
    return getMultiCarriers.done.match(last) ? last.sellersCarriers : undefined;
  });
  return { ...asked, carriers: known ?? none };
}
