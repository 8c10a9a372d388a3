import type { PrivateStatsRecord } from '~/base/records/account';
import { hasRole } from '~/base/roles';
import { navigate, openNew } from '~/navigation/navigation';

/**
 * Opens the page that follows `SetPrice` or `SetStock`. A seller who hasn't set up her ways to ship or to be paid
 * yet has to do that first, everybody else goes on to the review. Until `stats` are loaded the app can't know what
 * is missing, and opens the review too.
 */
export function openNextStep(from: 'SetPrice' | 'SetStock', stats: Partial<PrivateStatsRecord> | null): void {
  if (from === 'SetPrice' && hasRole(stats, 'ROLE_SHOWROOM')) return navigate('SetStock');
  if (stats && !stats.hasShippingOptions) return openNew('ShippingMethods', { firstTimeSelling: true });
  if (stats && !stats.hasPaymentAccount) return openNew('PaymentMethods', { fromSellingFlow: true });
  navigate('ReviewAndPublish');
}
