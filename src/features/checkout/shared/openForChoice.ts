import type { CheckoutRoutes } from '~/navigation/checkout';
import { backTo, openNew } from '~/navigation/navigation';
import { mainStack } from '~/navigation/openPages';

/**
 * Goes back to the page that shows this choice. If pages of another purchase have been opened since, they stay, and a new
 * page opens over them.
 */
export function openForChoice(
  name: 'ShippingSelection' | 'ShippingSummary',
  params: CheckoutRoutes['ShippingSummary'],
): void {
  const last = mainStack()?.routes.findLast((route) => route.name === name);
  const { choiceId } = (last?.params ?? {}) as Partial<typeof params>;
  if (choiceId === params.choiceId) backTo(name);
  else openNew(name, params);
}
