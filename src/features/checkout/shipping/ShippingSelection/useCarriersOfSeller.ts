import type { CarrierRecord } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { useInView } from '~/platform/inView';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getMultiCarriers } from '~/state/users/cartCreators';

const none: CarrierRecord[] = [];

/** The carriers that a seller uses. They are loaded when the purchase begins, and again here if that failed. */
export function useCarriersOfSeller(sellerId: number) {
  const dispatch = useAppDispatch();
  const isInView = useInView();
  const { sellersIds } = useChoice();
  const known = useAppSelector(({ user }) => user.sellersCarriers[sellerId]);
  const asked = useAnswer(isInView && !known ? 'carriers' : undefined, async () => {
    const last = await dispatch(getMultiCarriers(sellersIds));
    return getMultiCarriers.done.match(last) ? last.sellersCarriers : undefined;
  });
  return { ...asked, carriers: known ?? none };
}
