import { useNavigation } from '@react-navigation/native';
import { ownSizes, transformProfilesData } from '~/base/profileChoices';
import type { UserRecord } from '~/base/records/account';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileHere } from '~/blocks/useWhileHere';
import { userInfo } from '~/state/auth/accountCreators';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { userService } from '~/state/users/service';
import { useHeader } from '~/ui/header/useHeader';
import { Ready } from '~/ui/layout/Ready';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { MissingAccount } from '../shared/MissingAccount';
import { ChoicesForm } from './ChoicesForm';
import { loadProfileChoices, type ProfileChoices } from './loadProfileChoices';

function Choices({ user }: { user: UserRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileHere = useWhileHere();
  const error = useErrorDialog();
  const choices = useAnswer(user.id, () => loadProfileChoices(user));

  const save = async ({ interests, sizes, brands }: ProfileChoices['chosen']) => {
    const wanted = transformProfilesData(interests, sizes, brands);
    const stored = await ask(() => userService.createUserProfiles(wanted));
    if (isFailure(stored)) return error.tell(stored);
    const last = await whileHere(dispatch(userInfo({ ...ownSizes(sizes), brands })));
    if (userInfo.done.match(last)) navigation.goBack();
    else error.tell(last);
  };
  return (
    <>
      <Ready of={choices}>{(offered) => <ChoicesForm offered={offered} onSave={save} />}</Ready>
      {error.dialog}
    </>
  );
}

/** The brands, the kinds of clothes and the sizes that decide which products the user is shown. */
export default function ProfileSizesBrands() {
  useHeader({ title: 'Talles & Marcas' });
  const user = useAppSelector(({ auth }) => auth.userDetails);
  return (
    <ScreenSafeArea>{user.id ? <Choices user={user as UserRecord} /> : <MissingAccount />}</ScreenSafeArea>
  );
}
