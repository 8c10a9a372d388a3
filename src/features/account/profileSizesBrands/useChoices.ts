/*
 * Holds the choices while the user edits them and saves them with two requests in a row. It also
 * asks before she leaves with unsaved changes, and goes back once everything is stored.
 */
import { useNavigation } from '@react-navigation/native';
import { ownSizes, transformProfilesData } from '~/base/profileChoices';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { userInfo } from '~/state/auth/accountCreators';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { userService } from '~/state/users/service';
import type { ProfileChoices } from './loadProfileChoices';

const unsaved = {
  title: 'Todavía no guardaste',
  message: 'Si salís ahora, se pierde lo que elegiste.',
  stayText: 'SEGUIR ACÁ',
};

/** What the user has chosen, starting with what she had `saved`, and the function that saves it. */
export function useChoices(saved: ProfileChoices['chosen']) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { typed: chosen, change, forget, send, isSending } = useSending('own choices', saved);
  // The comparison depends on order: the ids [2, 1] count as a change from [1, 2].
  const isChanged = JSON.stringify(chosen) !== JSON.stringify(saved);
  useLeavingQuestion(isChanged && !isSending, unsaved, forget);

  const store = async () => {
    const { interests, sizes, brands } = chosen;
    const wanted = transformProfilesData(interests, sizes, brands);
    const stored = await ask(() => userService.createUserProfiles(wanted));
    // The user's record, which holds sizes and brands too, is updated only after the profiles have
    // been stored. A failure of the first request is returned as it is, so that `send` can report
    // it.
    return isFailure(stored) ? stored : dispatch(userInfo({ ...ownSizes(sizes), brands }));
  };
  const save = () => send('guardar tus talles y marcas', store(), { onDone: () => navigation.goBack() });
  return { chosen, change, save, isSending };
}
