/*
 * Loads the options together with the user's earlier choices and then shows the form. Without a
 * user id in the store, the component that loads the account is rendered instead, so the loader is
 * never called without an id.
 */
import type { UserRecord } from '~/base/records/account';
import { useAnswer } from '~/blocks/useAnswer';
import { useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { MissingAccount } from '../shared/MissingAccount';
import { ChoicesForm } from './ChoicesForm';
import { loadProfileChoices } from './loadProfileChoices';

function Choices({ user }: { user: UserRecord }) {
  const choices = useAnswer(user.id, () => loadProfileChoices(user));

  // The form is mounted only with a loaded answer, because its state starts from the choices in
  // it.
  return <Ready of={choices}>{(offered) => <ChoicesForm offered={offered} />}</Ready>;
}

/** The brands, the kinds of clothes and the sizes that decide which products the user is shown. */
export default function ProfileSizesBrands() {
  useHeader({ title: 'Talles & Marcas' });
  const user = useAppSelector(({ auth }) => auth.userDetails);
  return (
    <ScreenSafeArea>{user.id ? <Choices user={user as UserRecord} /> : <MissingAccount />}</ScreenSafeArea>
  );
}
