import { useAppSelector } from '~/state/hooks';
import { localityRows, type PlaceRow } from '../localities/localityRows';
import type { RequestState } from './useRequest';

/** The rows for the localities in a request, starting with the one from which the user sends her parcels. */
export function useOwnLocality({ typed, change }: RequestState<{ rows?: PlaceRow[] }>) {
  const region = useAppSelector(({ auth }) => auth.userDetails.selling_address?.region);
  return localityRows(region?.state ? [region] : [], typed.rows, (rows) => change({ rows }));
}
