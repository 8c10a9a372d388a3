import type { InstallmentOption, PaymentOptionsRecord } from '~/base/records/checkout';

type Cost = InstallmentOption['payer_costs'][number];
export interface Plan extends Cost {
  /** The gateway's own code, where it isn't the number of instalments. */
  real_installments?: number;
}

const codes = new Map([
  [13, 3],
  [16, 6],
  [7, 12],
  [8, 18],
]);

/** A code that comes a second time is a number of instalments. */
function translated(costs: Cost[]): Plan[] {
  const left = new Map(codes);
  return costs.map((cost) => {
    const meant = left.get(cost.installments);
    left.delete(cost.installments);
    return meant ? { ...cost, installments: meant, real_installments: cost.installments } : cost;
  });
}

/** In how many payments this purchase can be paid, and how the gateway calls the card then. */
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
