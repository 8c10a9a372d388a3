import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserRecord } from '~/base/records/account';
import { ProfileFields } from '~/blocks/ownProfile/ProfileFields';
import { useProfilePhoto } from '~/blocks/ownProfile/useProfilePhoto';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { useWhileHere } from '~/blocks/useWhileHere';
import { userInfo } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import { MissingAccount } from '../shared/MissingAccount';

const refused = {
  title: 'No incluyas datos personales o links',
  message: 'Cambiá la descripción y volvé a intentarlo.',
};
const notSent = {
  title: 'Ups!',
  message: 'Hubo un error actualizando tu foto de perfil. Vuelve a intentarlo.',
};

function ProfileForm({ user }: { user: UserRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileHere = useWhileHere();
  const { statsPrivate, thumbnailPhoto } = useAppSelector(({ auth }) => auth);
  const [description, setDescription] = useState(user.description ?? '');
  const [saving, setSaving] = useState(false);
  useLeavingQuestion(description !== (user.description ?? '') && !saving);
  const error = useErrorDialog();
  const { field, dialogs } = useProfilePhoto({
    stored: user.media?.user_small || user.media?.default_small || thumbnailPhoto,
    gallery: 'Galeria',
    tooSmall: 'La imagen seleccionada es muy chica. Intenta de nuevo con otra imagen.',
    asksAgain: true,
    onFail: (last) => error.tell(last, notSent),
  });

  const save = async () => {
    setSaving(true);
    const last = await whileHere(dispatch(userInfo({ description })));
    setSaving(false);
    if (userInfo.done.match(last)) navigation.goBack();
    else error.tell(last, [400, 409].includes(last.meta?.status ?? 0) ? refused : undefined);
  };
  return (
    <>
      <ScrollArea>
        <ProfileFields
          {...field}
          isBrand={!!statsPrivate?.roles?.includes('ROLE_SHOWROOM')}
          description={description}
          onDescribe={setDescription}
        />
      </ScrollArea>
      <PrimaryButton text="GUARDAR" loading={saving} onPress={save} style={sellFlowStyles.button} />
      {dialogs}
      {error.dialog}
    </>
  );
}

/** The user's photo, which is saved as soon as she has chosen it, and her description. */
export default function ProfilePicture() {
  useHeader({ title: 'Perfil' });
  const user = useAppSelector(({ auth }) => auth.userDetails);
  return (
    <ScreenSafeArea style={styles.page}>
      {user.id ? <ProfileForm user={user as UserRecord} /> : <MissingAccount />}
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: ThemeColors.white } });
