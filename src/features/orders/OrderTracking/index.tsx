/*
 * Asks for the tracking events of an order when the page opens and lists them by date. The answer
 * takes two ways: the events go through the store, while useAnswer only learns whether the request
 * succeeded. A failure shows a dialog that leads back to the previous page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getOffsetDate } from '~/base/dates';
import type { TrackingEvent } from '~/base/records/shipping';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useParams } from '~/navigation/useParams';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getTracking, resetTracking } from '~/state/order/creators';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const message =
  'Hubo un error a la hora de consultar el seguimiento del pedido con el correo. Intenta de nuevo más tarde.';

/**
 * The brackets keep "hs." as plain text in the format, as in "3 mar 2024 14:05 hs.". If no date
 * can be made, the second line stays blank.
 */
const renderItem = ({ item }: { item: TrackingEvent }) => (
  <View style={styles.event}>
    <ZofMediumText fontSize={16} style={styles.text}>
      {item.string}
    </ZofMediumText>
    <ZofText fontSize={14} style={styles.text}>
      {getOffsetDate(item.date)?.format('D MMM YYYY HH:mm [hs.]')}
    </ZofText>
  </View>
);

/** The tracking events that the carrier reports for a parcel. */
export default function OrderTracking() {
  const { orderId } = useParams<'OrderTracking'>();
  useHeader({ title: `Pedido ${orderId}` });
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const error = useErrorDialog(navigation.goBack);
  // The store has a single place for tracking events, not one for each order, so what it holds may
  // belong to the order seen before.
  const events = useAppSelector(({ order }) => order.orderTracking);
  const asked = useAnswer(orderId, async (id) => {
    // The reset has to come before the request, so that events of another order aren't left in the
    // store while this one loads or if it fails.
    dispatch(resetTracking());
    const last = await dispatch(getTracking(id));
    // True only marks the answer as there, even for a parcel with no events. Undefined means there
    // is nothing to show.
    if (getTracking.done.match(last)) return true;
    error.tell(last, { message });
    return undefined;
  });
  return (
    <ScreenSafeArea>
      <Ready of={asked}>{() => <List data={events} renderItem={renderItem} />}</Ready>
      {error.dialog}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  event: {
    rowGap: 6,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.mediumGray,
  },
  text: { textAlign: 'center' },
});
