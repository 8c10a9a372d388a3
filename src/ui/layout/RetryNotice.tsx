import { PageNotice } from './PageNotice';

/** Stands where nothing could be loaded, with a way to try again. */
export const RetryNotice = ({ onRetry }: { onRetry: () => unknown }) => (
  <PageNotice text="Algo salió mal, por favor intenta nuevamente." action="Reintentar" onPress={onRetry} />
);
