import { useNetworkBack } from '../useNetworkBack';
import { PageNotice } from './PageNotice';

/** Shown when loading has failed, with a button to retry. It also retries by itself when the network is back. */
export function RetryNotice({ onRetry }: { onRetry: () => unknown }) {
  useNetworkBack(onRetry);
  return (
    <PageNotice text="Algo salió mal, por favor intenta nuevamente." action="Reintentar" onPress={onRetry} />
  );
}
