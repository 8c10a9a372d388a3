import { lazy, Suspense } from 'react';
import { useAppSelector } from '~/state/hooks';

/** Loaded together with the later screens, because only they can start a payment. */
const PaymentFailure = lazy(async () => (await import('../navigators/laterScreens')).paymentFailure());

/** The dialog that opens when a payment has failed while the buyer was on another page. */
export function PaymentOverlay() {
  const hasFailed = useAppSelector(({ checkout }) => checkout.failedElsewhere !== null);
  return (
    hasFailed && (
      <Suspense fallback={null}>
        <PaymentFailure />
      </Suspense>
    )
  );
}
