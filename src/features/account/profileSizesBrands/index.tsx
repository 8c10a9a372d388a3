import { useNavigation } from '@react-navigation/native';
import { ownSizes, transformProfilesData } from '~/base/profileChoices';
import { useAnswer } from '~/blocks/useAnswer';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { userInfo } from '~/state/auth/accountCreators';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { getUserProfiles } from '~/state/users/creators';
import { userService } from '~/state/users/service';
import { useHeader } from '~/ui/header/useHeader';
import { NotYet } from '~/ui/layout/NotYet';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { useOwnRecord } from '../shared/useOwnRecord';
import { ChoicesForm } from './ChoicesForm';
import { loadProfileChoices, type ProfileChoices } from './loadProfileChoices';

/** The brands, the kinds of clothes and the sizes that decide which products the user is shown. */
export default function ProfileSizesBrands() {
  useHeader({ title: 'Talles & Marcas' });
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const error = useErrorDialog();
  const own = useOwnRecord();
  const { answer, failed, retry } = useAnswer(own.user?.id, () => loadProfileChoices(own.user!));

  const save = async ({ interests, sizes, brands }: ProfileChoices['chosen']) => {
    const choices = transformProfilesData(interests, sizes, brands);
    const stored = await ask(() => userService.createUserProfiles(choices));
    const last = isFailure(stored) ? stored : await dispatch(userInfo({ ...ownSizes(sizes), brands }));
    if (isFailure(last)) return error.show();
    void dispatch(getUserProfiles(own.user!.id));
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <ScreenSafeArea>
      {answer ? (
        <ChoicesForm offered={answer} onSave={save} />
      ) : (
        <NotYet loading={!failed && !own.failed} onRetry={own.failed ? own.retry : retry} />
      )}
      {error.dialog}
    </ScreenSafeArea>
  );
}
