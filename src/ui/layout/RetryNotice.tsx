import { useNetworkBack } from '../useNetworkBack';
import { PageNotice } from './PageNotice';

/** Stands where nothing could be loaded, with a way to try again. When the network is back it tries by itself. */
export function RetryNotice({ onRetry }: { onRetry: () => unknown }) {
  useNetworkBack(onRetry);
  return (
    <PageNotice text="Algo salió mal, por favor intenta nuevamente." action="Reintentar" onPress={onRetry} />
  );
}
