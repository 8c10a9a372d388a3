import { useAppSelector } from '~/state/hooks';

/** The id of the user's membership in the programme. Undefined until her account is loaded, or if she has none. */
export const usePartnerId = (): number | undefined =>
  useAppSelector(({ auth }) => auth.userDetails?.partner?.id);
