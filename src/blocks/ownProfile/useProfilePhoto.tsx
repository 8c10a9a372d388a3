import { useState } from 'react';
import type { Permission } from '~/platform/permission.types';
import type { Cut } from '~/platform/photo.types';
import { pickPhotos, takePhoto } from '~/platform/photos';
import { cutPhoto } from '~/platform/photoWork';
import { requestPermission } from '~/platform/requestPermission';
import { imageCompressor } from '~/platform/resizeImage';
import { uploadImage, userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserInfo } from '~/state/users/creators';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { CropDialog } from '~/ui/gestures/CropDialog';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { PhotoSourceSheet } from './PhotoSourceSheet';

/** In pixels. */
const NARROWEST = 96;
/** A larger file is made smaller first. */
const MOST_MEGABYTES = 2;

const labels: Record<Permission, string> = { camera: 'cámara', photos: 'galería' };
const square = { width: 1, height: 1 };
const megabytes = (bytes: number) => Math.round((bytes / 1_048_576) * 10) / 10;

/** Cuts the photo, and makes a file of it that the server takes. */
async function prepare(uri: string, cut: Cut): Promise<Parameters<typeof uploadImage>> {
  const { uri: path, size, width, height } = await cutPhoto(uri, cut);
  if (megabytes(size) <= MOST_MEGABYTES) return [{ path }, 'normal'];
  return [await imageCompressor.createCustomCompressedImage(path, width, height, 0.7), 'compressed'];
}

interface Options {
  /** The photo that she has. */
  stored?: string | null;
  /** What the sheet calls the gallery. */
  gallery: string;
  /** Said of a part that is too small. */
  tooSmall: string;
  /** Who leaves the camera or the gallery without a photo finds the sheet again. */
  asksAgain?: boolean;
  /** The photo could not be read, made smaller or sent. */
  onFail: () => void;
}

/** The user's own photo, and a way to another one, which the server gets at once. `field` is for `ProfileFields`, `dialogs` belong into the page. */
export function useProfilePhoto({ stored, gallery, tooSmall, asksAgain = false, onFail }: Options) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const [step, setStep] = useState<'choosing' | 'sending' | 'too small'>();
  const [picked, setPicked] = useState<string>();
  const [sent, setSent] = useState<string>();

  const pick = async (from: Permission) => {
    if (!(await requestPermission(from, labels[from]))) return;
    try {
      const photo = from === 'camera' ? await takePhoto() : (await pickPhotos())[0];
      if (photo || !asksAgain) setStep(undefined);
      setPicked(photo?.uri);
    } catch {
      setStep(undefined);
      onFail();
    }
  };

  const send = async (uri: string, cut: Cut) => {
    setPicked(undefined);
    if (cut.width < NARROWEST) return setStep('too small');
    setStep('sending');
    const file = await prepare(uri, cut).catch(() => undefined);
    const last = file && (await dispatch(uploadImage(...file)));
    setStep(undefined);
    if (!last || !uploadImage.done.match(last)) return onFail();
    setSent(last.thumbnailPhoto);
    // Her own pages and her closet draw these records.
    void dispatch(userDetails());
    if (user !== null) void dispatch(getUserInfo(user));
  };

  return {
    field: { photo: sent ?? stored ?? undefined, onChange: () => setStep('choosing') },
    dialogs: (
      <>
        <PhotoSourceSheet
          visible={step === 'choosing'}
          gallery={gallery}
          onChoose={pick}
          onClose={() => setStep(undefined)}
        />
        <CropDialog
          uri={picked}
          shape={square}
          onClose={() => setPicked(undefined)}
          onCut={(cut) => send(picked!, cut)}
        />
        <LoadingOverlay visible={step === 'sending'} />
        <ErrorModal
          title="Error"
          message={tooSmall}
          visible={step === 'too small'}
          onClose={() => setStep(undefined)}
        />
      </>
    ),
  };
}
