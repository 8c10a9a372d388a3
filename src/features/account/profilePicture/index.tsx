/*
 * Shows the user's photo and description and lets her change both, each along its own path. The
 * photo hook supplies the field's props and its dialogs, while the description is held by
 * useSending and goes out only when GUARDAR is pressed. The form is mounted only when the store
 * holds a user id; until then the component that loads the record takes its place.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { UserRecord } from '~/base/records/account';
import { ProfileFields } from '~/blocks/ownProfile/ProfileFields';
import { useProfilePhoto } from '~/blocks/ownProfile/useProfilePhoto';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { userInfo } from '~/state/auth/accountCreators';
import { useAppSelector } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import { MissingAccount } from '../shared/MissingAccount';

/**
 * Shown when the server answers a new description with status 400 or 409.
 */
const refused = {
  title: 'No incluyas datos personales o links',
  message: 'Cambiá la descripción y volvé a intentarlo.',
};
const notSent = {
  title: 'Ups!',
  message: 'Hubo un error actualizando tu foto de perfil. Vuelve a intentarlo.',
};

function ProfileForm({ user }: { user: UserRecord }) {
  const navigation = useNavigation();
  const { statsPrivate, thumbnailPhoto } = useAppSelector(({ auth }) => auth);
  // A missing description counts as empty text, so an untouched form doesn't differ from it.
  const saved = user.description ?? '';
  const { typed, change, forget, send, isSending } = useSending('own description', {
    description: saved,
  });
  const { description } = typed;
  // The question depends on a real difference: text that is typed and then deleted again doesn't
  // trigger it. It is also off while a request is running.
  useLeavingQuestion(description !== saved && !isSending, undefined, forget);
  // The stored photo is picked with `||`, so an empty address falls through to the next candidate;
  // `??` would stop at it.
  const { field, dialogs } = useProfilePhoto({
    stored: user.media?.user_small || user.media?.default_small || thumbnailPhoto,
    gallery: 'Galeria',
    tooSmall: 'La imagen seleccionada es muy chica. Intenta de nuevo con otra imagen.',
    asksAgain: true,
    failure: notSent,
  });

  const save = () =>
    send('guardar tu descripción', userInfo({ description }), {
      onDone: () => navigation.goBack(),
      // A request that was cut off may carry no status. It then counts as 0, which isn't in the
      // list, and undefined leaves the error text to useSending.
      failure: ({ meta }) => ([400, 409].includes(meta?.status ?? 0) ? refused : undefined),
    });
  return (
    <>
      <ScrollArea>
        <ProfileFields
          {...field}
          isBrand={!!statsPrivate?.roles?.includes('ROLE_SHOWROOM')}
          description={description}
          onDescribe={(text) => change({ description: text })}
        />
      </ScrollArea>
      <PrimaryButton text="GUARDAR" loading={isSending} onPress={save} style={sellFlowStyles.button} />
      {dialogs}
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
