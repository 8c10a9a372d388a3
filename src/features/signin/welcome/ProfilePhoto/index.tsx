/*
 * Collects a photo and a description for the profile and leads on to the next welcome page.
 * `useProfilePhoto` looks after the photo, so the button here sends only the description. What is
 * required, whether the page can be skipped and where it leads all depend on `registerShowroom`: a
 * brand goes to `SocialNetwork`, others to `PersonalSetup`.
 */
import { useState } from 'react';
import { ProfileFields } from '~/blocks/ownProfile/ProfileFields';
import { useProfilePhoto } from '~/blocks/ownProfile/useProfilePhoto';
import { useSending } from '~/blocks/sending/useSending';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { CancelRegistrationIcon } from '~/features/signin/shared/CancelRegistrationButton';
import { navigate } from '~/navigation/navigation';
import { useBack } from '~/platform/back';
import { useInView } from '~/platform/inView';
import { userInfo } from '~/state/auth/accountCreators';
import { useAppSelector } from '~/state/hooks';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { useHeader } from '~/ui/header/useHeader';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { OnwardButton, SkipLink } from '../shared/Onward';

/**
 * Counts only for a user who isn't a brand and has no photo.
 */
const SHORTEST_DESCRIPTION = 4;

/** The first of the welcome pages. Only a brand has to add a photo and a description. */
export default function ProfilePhoto() {
  const { registerShowroom: isBrand, username, thumbnailPhoto } = useAppSelector(({ auth }) => auth);
  useHeader({
    title: isBrand ? 'Perfil de tu marca' : 'Tu perfil',
    back: null,
    right: isBrand ? CancelRegistrationIcon : undefined,
  });
  const isInView = useInView();
  // The handler does nothing, in line with `back: null` in the header: this page offers no way
  // back.
  useBack(() => undefined);

  const { typed, change, forget, send, isSending } = useSending('own description', { description: '' });
  const { description } = typed;
  const [isRefused, setRefused] = useState(false);
  // The question applies only while there is text, nothing is being sent and the page is in view,
  // so that the page's own steps forward don't raise it.
  useLeavingQuestion(!!description && !isSending && isInView, undefined, forget);
  const { field, dialogs } = useProfilePhoto({
    stored: thumbnailPhoto,
    gallery: 'Galería',
    tooSmall: 'La imagen seleccionada es muy chica. Tamaño minimo 200x200 pixeles.',
  });
  // A brand needs both, though one character of text will do. Others need one of the two: without
  // a photo "abc" is too short and "abcd" is enough, while with a photo the text may be of any
  // length.
  const isEnough = isBrand
    ? !!field.photo && description.length > 0
    : !!field.photo || description.length >= SHORTEST_DESCRIPTION;

  const goOn = () => {
    if (isBrand) return navigate('SocialNetwork');
    navigate('PersonalSetup', { username, editGender: true, editBirthDate: true, editSubCats: true });
  };
  const save = () => {
    // Reached with a photo alone, which is enough for a user who isn't a brand. There is nothing
    // to send, so the page moves on at once.
    if (!description) return goOn();
    return send('guardar tu descripción', userInfo({ description }), {
      onDone: goOn,
      // Status 409 gets the dialog below, which asks for another description, and the page stays
      // open. For other failures this returns undefined and adds no display of its own.
      failure: ({ meta }) => (meta?.status === 409 ? { show: () => setRefused(true) } : undefined),
    });
  };
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner height={72} title={username} />
        <ProfileFields
          {...field}
          isBrand={isBrand}
          description={description}
          onDescribe={(text) => change({ description: text })}
        />
      </ScrollArea>
      <OnwardButton disabled={!isEnough} loading={isSending} onPress={save} />
      {!isBrand && <SkipLink onPress={goOn} />}
      {dialogs}
      <NoticeDialog
        ok
        title="No incluyas datos personales o links."
        message="Cambiá la descripción y volvé a intentarlo."
        visible={isRefused}
        onClose={() => setRefused(false)}
      />
    </ScreenSafeArea>
  );
}
