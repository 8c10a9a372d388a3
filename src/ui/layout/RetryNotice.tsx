import { useOnReturn } from '../useOnReturn';
import { PageNotice } from './PageNotice';

/** Stands where nothing could be loaded, with a way to try again. On return it tries by itself. */
export function RetryNotice({ onRetry }: { onRetry: () => unknown }) {
  useOnReturn(onRetry);
  return (
    <PageNotice text="Algo salió mal, por favor intenta nuevamente." action="Reintentar" onPress={onRetry} />
  );
}
