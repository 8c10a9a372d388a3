import { currentRoute } from '~/navigation/navigation';
import { attribution } from '~/platform/attribution';
import { devToolClient } from '~/platform/devTool';
import { track } from '~/platform/track';
import type { MarketingData } from './data';
import { rules } from './rules';

export * from './kinds';
export type { MarketingData } from './data';

function send(kind: string, data: MarketingData): void {
  const rule = rules[kind];
  if (!rule || (rule.ofProducts && !data.products)) return;
  if (rule.event) {
    track.event(rule.event, { screen_name: currentRoute()?.name, ...rule.holds?.(data) });
  }
  if (rule.attributed && !data.noAdjust) {
    const parameters = rule.attributed(data);
    attribution.send({ token: kind, parameters, transactionId: parameters.transaction });
  }
}

/** Tells the outside services of a step of a sale or a registration. It never fails: buttons call it. */
export function sendMarketingEvent(kind: string, data: MarketingData = {}): void {
  try {
    send(kind, data);
  } catch (error) {
    devToolClient.error('marketing event not sent:', error);
  }
}
