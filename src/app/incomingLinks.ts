import { links } from '../platform/links';
import { push } from '../platform/push';

/** Opens the page of a link. Undefined while no pages are mounted: then links wait in `waiting`. */
let follow: ((address: string) => void) | undefined;
let waiting: string[] = [];

function arrive(address: string | undefined) {
  if (!address) return;
  if (follow) follow(address);
  else waiting.push(address);
}

/**
 * Listens to links, and to the links of push messages that the user presses. Returns the function that
 * unsubscribes.
 */
export function listen(): () => void {
  const stops = [links.onLink(arrive), push.onOpened(arrive)];
  return () => stops.forEach((stop) => stop());
}

/** Opens the link that started the app, then the links that have arrived since, and from now on each new one. */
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

/** To be called when the pages unmount: links wait until new pages call `followAll`. */
export const holdAll = (): void => {
  follow = undefined;
};
