import type { PrivateStatsRecord } from '~/base/records/account';
import { hasRole } from '~/base/roles';
import { navigate, openNew } from '~/navigation/navigation';

/**
 * From the price, and for a showroom from the stock: to what the seller still lacks before she can sell, else to the
 * review. Without statistics nobody knows what she lacks.
 */
export function openNextStep(from: 'SetPrice' | 'SetStock', stats: Partial<PrivateStatsRecord> | null): void {
  if (from === 'SetPrice' && hasRole(stats, 'ROLE_SHOWROOM')) return navigate('SetStock');
  if (stats && !stats.hasShippingOptions) return openNew('ShippingMethods', { firstTimeSelling: true });
  if (stats && !stats.hasPaymentAccount) return openNew('PaymentMethods', { fromSellingFlow: true });
  navigate('ReviewAndPublish');
}
