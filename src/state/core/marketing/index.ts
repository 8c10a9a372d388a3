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

/**
 * Sends an event to the analytics and attribution services. Never throws, because an error here must not keep
 * a button from doing its work.
 */
export function sendMarketingEvent(kind: string, data: MarketingData = {}): void {
  try {
    send(kind, data);
  } catch (error) {
    devToolClient.error('marketing event not sent:', error);
  }
}
