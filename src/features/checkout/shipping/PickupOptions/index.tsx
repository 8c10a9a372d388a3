/*
 * Lists the offices from the store and requests them only when there are none. A failed request
 * replaces the list with a notice to try again. The store keeps the offices unfiltered, and those
 * where buyers can't collect are left out just before drawing.
 */
import { StyleSheet } from 'react-native';
import type { CarrierBranchRecord } from '~/base/records/shipping';
import { branchesFor } from '~/blocks/branches/usePlaces';
import { useAnswer } from '~/blocks/useAnswer';
import { getPickup } from '~/state/checkout/shippingCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { OfficeCard } from './OfficeCard';

/**
 * Defined outside the component so that the list gets the same function at every render.
 */
const renderItem = ({ item }: { item: CarrierBranchRecord }) => <OfficeCard office={item} />;

/** The offices of the marketplace where the buyer's parcels can be collected. */
export default function PickupOptions() {
  useHeader({ title: 'Autorización para retiro' });
  const dispatch = useAppDispatch();
  // Not yet filtered, so the store counts as filled even if none of its offices suits a buyer.
  const offices = useAppSelector(({ checkout }) => checkout.pickupOptions);
  // `ShippingSelection` has already requested the offices. They are only requested here if the store has none.
  const { loading, failed, retry } = useAnswer(offices.length > 0 ? undefined : 'offices', async () => {
    const last = await dispatch(getPickup());
    // The request's outcome is read from the resulting action. After a refusal that isn't `done`,
    // so the result is undefined and the page offers to try again.
    return getPickup.done.match(last) ? last.payload : undefined;
  });
  return (
    <ScreenSafeArea>
      {failed ? (
        <RetryNotice onRetry={retry} />
      ) : (
        <List
          data={branchesFor('receive', offices)}
          loading={loading}
          renderItem={renderItem}
          contentContainerStyle={styles.list}
        />
      )}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 20 } });
