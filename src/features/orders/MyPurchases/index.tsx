import { useNavigationState, useRoute } from '@react-navigation/native';
import { TextBanner } from '~/blocks/banners/TextBanner';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { selectIsPaying } from '~/state/checkout/selectors';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { OrdersPage } from '../shared/lists/OrdersPage';
import { purchaseLists } from './tabs';
import { UnansweredPayments } from './UnansweredPayments';

const banner = (
  <>
    <UnansweredPayments />
    <TextBanner location="BUYER_LOCATIONS" marginHorizontal={10} />
  </>
);

/** Whether a page belongs to a payment. When the payment is over, the user can't go back to these pages. */
const isPayment = (page = '') =>
  page.startsWith('CheckoutPaymentMethod') || ['CreditCardReviewScreen', 'CashMethod'].includes(page);

/** The user's purchases. */
export default function MyPurchases() {
  const { key } = useRoute();
  const below = useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1],
  );
  const { prevPage } = useParams<'MyPurchases'>();
  // If a notification has opened this page in the middle of a payment, the user can go back to it.
  const { groupId = 0 } = (below?.params ?? {}) as { groupId?: number };
  const isPaying = useAppSelector((state) => selectIsPaying(state, groupId));
  const hasPaid = prevPage === 'purchaseConfirmation' || (isPayment(below?.name) && !isPaying);
  const home = () => navigate('Home');
  useHeader({ title: 'Mis compras', back: hasPaid ? home : undefined });
  useBack(home, hasPaid);

  const counters = useAppSelector(({ auth }) => auth.statsPrivate?.COUNTERS_GROUP_BUYING);
  return <OrdersPage title="Mis compras" tabs={purchaseLists} counters={counters} banner={banner} />;
}
