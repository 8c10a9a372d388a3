import { useAppSelector } from '~/state/hooks';
import { useLocalityRows } from '../localities/useLocalityRows';

/** Rows that begin with the locality from which she sends her parcels. */
export function useOwnLocality() {
  const region = useAppSelector(({ auth }) => auth.userDetails.selling_address?.region);
  return useLocalityRows(region?.state ? [region] : []);
}
