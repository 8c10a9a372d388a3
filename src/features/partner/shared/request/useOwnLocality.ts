import { useAppSelector } from '~/state/hooks';
import { useLocalityRows } from '../localities/useLocalityRows';

/** `useLocalityRows`, starting with the locality from which the user sends her parcels. */
export function useOwnLocality() {
  const region = useAppSelector(({ auth }) => auth.userDetails.selling_address?.region);
  return useLocalityRows(region?.state ? [region] : []);
}
