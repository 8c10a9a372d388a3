import type { InstallmentOption, PaymentOptionsRecord } from '~/base/records/checkout';

type Cost = InstallmentOption['payer_costs'][number];
export interface Plan extends Cost {
  /** The gateway's code for this plan, if it uses another number than that of the instalments. */
  real_installments?: number;
}

const codes = new Map([
  [13, 3],
  [16, 6],
  [7, 12],
  [8, 18],
]);

/**
 * Replaces the gateway's codes with the number of instalments. If a code appears a second time, it is no code but
 * the number itself.
 */
function translated(costs: Cost[]): Plan[] {
  const left = new Map(codes);
  return costs.map((cost) => {
    const meant = left.get(cost.installments);
    left.delete(cost.installments);
    return meant ? { ...cost, installments: meant, real_installments: cost.installments } : cost;
  });
}

/** The instalment plans for this purchase, and the gateway's id for the way to pay. */
export function plansOf(options: InstallmentOption[], card: PaymentOptionsRecord['options']['Card']) {
  const first = (mode: InstallmentOption['processing_mode']) =>
    card && card[mode] ? options.find((option) => option.processing_mode === mode) : undefined;
  const [gateway, aggregator] = [first('gateway'), first('aggregator')];
  const plans = translated(gateway?.payer_costs ?? []);
  for (const plan of aggregator?.payer_costs ?? []) {
    if (!plans.some(({ installments }) => installments === plan.installments)) plans.push(plan);
  }
  return {
    plans: plans.sort((a, b) => a.installments - b.installments),
    methodId: (gateway ?? aggregator)?.payment_method_id,
  };
}
