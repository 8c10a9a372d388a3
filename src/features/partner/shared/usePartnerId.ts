import { useAppSelector } from '~/state/hooks';

/** The id of the own membership, as soon as it is known. */
export const usePartnerId = (): number | undefined =>
  useAppSelector(({ auth }) => auth.userDetails?.partner?.id);
