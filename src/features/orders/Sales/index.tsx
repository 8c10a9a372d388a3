/*
 * Connects the sale tabs, their counters and a banner to the page for lists of orders.
 */
import { TextBanner } from '~/blocks/banners/TextBanner';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { OrdersPage } from '../shared/lists/OrdersPage';
import { saleLists } from './tabs';

const banner = <TextBanner location="SELLER_LOCATIONS" marginHorizontal={10} />;

/** The user's sales. */
export default function Sales() {
  useHeader({ title: 'Mis ventas' });
  // Undefined until the statistics are loaded; the lists don't wait for them.
  const counters = useAppSelector(({ auth }) => auth.statsPrivate?.COUNTERS_GROUP_SELLING);
  return <OrdersPage title="Mis ventas" tabs={saleLists} counters={counters} banner={banner} />;
}
