import { links } from '../platform/links';
import { push } from '../platform/push';

/** Leads to what an address names; nothing while there are no pages to lead to. */
let follow: ((address: string) => void) | undefined;
let waiting: string[] = [];

function arrive(address: string | undefined) {
  if (!address) return;
  if (follow) follow(address);
  else waiting.push(address);
}

/** Hears of links, and of those in messages that the user opened, from the start. Answers how to stop. */
export function listen(): () => void {
  const stops = [links.onLink(arrive), push.onOpened(arrive)];
  return () => stops.forEach((stop) => stop());
}

/** Follows what the app was opened with, then what arrived meanwhile, then whatever comes. */
export function followAll(to: (address: string) => void): void {
  const begin = (first?: string) => {
    follow = to;
    const addresses = [first, ...waiting];
    waiting = [];
    addresses.forEach(arrive);
  };
  void links.launchLink().then(begin, () => begin());
  void push.launchedBy().then(arrive);
}

/** The pages are gone: the next ones follow what arrives. */
export const holdAll = (): void => {
  follow = undefined;
};
