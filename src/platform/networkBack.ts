import { network } from './network';

/**
 * Calls back when the internet was out of reach and can be reached again. Returns the function that
 * unsubscribes.
 */
export function onNetworkBack(listener: () => void): () => void {
  let gone = false;
  network.ask().then(
    ({ isInternetReachable }) => {
      gone = isInternetReachable === false;
    },
    () => undefined,
  );
  return network.onReport(({ isInternetReachable }) => {
    // The system doesn't know yet whether the internet can be reached.
    if (isInternetReachable === undefined) return;
    const isBack = gone && isInternetReachable;
    gone = !isInternetReachable;
    if (isBack) listener();
  });
}
