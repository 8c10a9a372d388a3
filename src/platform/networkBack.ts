import { network } from './network';

/** Calls when the network was gone and is back; the system reports much else, too. Answers how to stop listening. */
export function onNetworkBack(listener: () => void): () => void {
  let gone = false;
  network.ask().then(
    ({ isInternetReachable }) => {
      gone = isInternetReachable === false;
    },
    () => undefined,
  );
  return network.onReport(({ isInternetReachable }) => {
    // The system hasn't made up its mind.
    if (isInternetReachable === undefined) return;
    const isBack = gone && isInternetReachable;
    gone = !isInternetReachable;
    if (isBack) listener();
  });
}
