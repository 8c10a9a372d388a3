/*
 * Holds the answers of the form, decides when they may be saved, and saves them. Gender and birth
 * date go to the user's data first. For a registered user the liked subcategories follow in a
 * second request, and then the page closes. In the registration the liked categories aren't saved
 * here but handed to `SelectSize`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { birthDayOf } from '~/base/fieldRules';
import { transformProfilesData } from '~/base/profileChoices';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { useSending } from '~/blocks/sending/useSending';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userInfo } from '~/state/auth/accountCreators';
import { ask, isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { userService } from '~/state/users/service';
import { isSubCategory, type Liked } from '../shared/liked';

/** The state of the page, and the requests that save it. */
export function usePersonalSetup() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { editGender, editBirthDate, editSubCats, alreadyRegistered } = useParams<'PersonalSetup'>();
  const [gender, setGender] = useState<string>();
  const [birthDate, setBirthDate] = useState('');
  const [liked, setLiked] = useState<Liked[]>([]);
  const [isDateWrong, setDateWrong] = useState(false);
  const { isSending, send } = useSending();
  const categories = useAnswer(editSubCats, profileOptions.categories);

  const day = birthDayOf(birthDate);
  // With categories, two of them and a gender are needed: one category plus a gender leaves the
  // button disabled. The date isn't part of that check, so `save` looks at it. Without categories,
  // one valid answer to a question asked is enough.
  const isReady = editSubCats
    ? liked.length > 1 && !!gender
    : (!!editGender && !!gender) || (!!editBirthDate && !!day);

  const store = async () => {
    // An unanswered field is left out of the object altogether instead of being sent empty.
    const fields = { ...(day && { birthDate: day.toISOString() }), ...(gender && { gender }) };
    const saved = await dispatch(userInfo(fields));
    if (isFailure(saved) || !alreadyRegistered) return saved;
    const interests = transformProfilesData(
      liked.filter(isSubCategory).map(({ id }) => id),
      null,
      null,
    );
    return ask(() => userService.createUserProfiles(interests));
  };
  const save = () => {
    // Returns before `store()` is called, so no request starts and the message about the date
    // appears instead.
    if (!day && (editSubCats || alreadyRegistered)) return setDateWrong(true);
    void send('guardar tus datos', store(), {
      onDone: () =>
        alreadyRegistered || !editSubCats
          ? navigation.goBack()
          : navigate('SelectSize', { subCategories: liked, categories: categories.answer ?? [] }),
    });
  };

  return {
    gender,
    setGender,
    birthDate,
    // Typing takes back the complaint of the last `save`. The check by length still applies: ten
    // characters without a valid day count as wrong, nine don't yet.
    setBirthDate: (date: string) => {
      setBirthDate(date);
      setDateWrong(false);
    },
    /** True as soon as an impossible date is complete, because the button may stay disabled and can't tell the user. */
    isDateWrong: isDateWrong || (birthDate.length === 'DD/MM/AAAA'.length && !day),
    categories,
    liked,
    setLiked,
    isReady,
    saving: isSending,
    save,
  };
}
