import { useState } from 'react';
import { useStillInView } from '~/platform/inView';
import type { Permission } from '~/platform/permission.types';
import type { Cut } from '~/platform/photo.types';
import { pickPhotos, takePhoto } from '~/platform/photos';
import { cutPhoto } from '~/platform/photoWork';
import { requestPermission } from '~/platform/requestPermission';
import { imageCompressor } from '~/platform/resizeImage';
import { uploadImage, userDetails } from '~/state/auth/accountCreators';
import type { Asked, Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getUserInfo } from '~/state/users/creators';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { CropDialog } from '~/ui/gestures/CropDialog';
import { LoadingOverlay } from '~/ui/layout/LoadingOverlay';
import { useSending, type FailureTexts } from '../sending/useSending';
import { PhotoSourceSheet } from './PhotoSourceSheet';

/** The least width of the cropped photo, in pixels. */
const NARROWEST = 96;
/** A larger file is compressed before it is uploaded. */
const MOST_MEGABYTES = 2;

const labels: Record<Permission, string> = { camera: 'cámara', photos: 'galería' };
const square = { width: 1, height: 1 };
const megabytes = (bytes: number) => Math.round((bytes / 1_048_576) * 10) / 10;

/** Crops the photo, and compresses it if the file would be too large for the server. */
async function prepare(uri: string, cut: Cut): Promise<Parameters<typeof uploadImage>> {
  const { uri: path, size, width, height } = await cutPhoto(uri, cut);
  if (megabytes(size) <= MOST_MEGABYTES) return [{ path }, 'normal'];
  return [await imageCompressor.createCustomCompressedImage(path, width, height, 0.7), 'compressed'];
}

/** What the user wants, as for `useSending`. */
const WHAT = 'cambiar tu foto';
const nothing = { picked: undefined as string | undefined };

interface Options {
  /** The address of the photo that the user has now. */
  stored?: string | null;
  /** The text for the gallery in the sheet. */
  gallery: string;
  /** The error text if the cropped photo is too small. */
  tooSmall: string;
  /** Whether the sheet stays open if the user closes the camera or the gallery without a photo. */
  asksAgain?: boolean;
  /** The texts if the photo can't be read or uploaded. */
  failure?: FailureTexts;
}

/**
 * Lets the user replace her photo. The new one is uploaded at once. `field` has props for
 * `ProfileFields`; the page also has to render `dialogs`.
 */
export function useProfilePhoto({ stored, gallery, tooSmall, asksAgain = false, failure }: Options) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const isStillInView = useStillInView();
  const { typed, change, forget, send, isSending } = useSending('own photo', nothing);
  const [step, setStep] = useState<'choosing' | 'too small'>();
  const [sent, setSent] = useState<string>();

  const pick = async (from: Permission) => {
    if (!(await requestPermission(from, labels[from]))) return;
    try {
      const photo = from === 'camera' ? await takePhoto() : (await pickPhotos())[0];
      if (photo || !asksAgain) setStep(undefined);
      change({ picked: photo?.uri });
    } catch {
      setStep(undefined);
      void send(WHAT, Promise.resolve({ meta: {} }), { failure });
    }
  };

  const upload = async (uri: string, cut: Cut): Promise<Outcome | Asked<unknown>> => {
    const file = await prepare(uri, cut).catch(() => undefined);
    if (!file) return { meta: {} };
    const last = await dispatch(uploadImage(...file));
    if (!uploadImage.done.match(last)) return last;
    setSent(last.thumbnailPhoto);
    // The user's own pages and her closet show the photo of these records.
    void dispatch(userDetails());
    if (user !== null) void dispatch(getUserInfo(user));
    return last;
  };
  const cutOut = async (cut: Cut) => {
    if (cut.width < NARROWEST) {
      forget();
      return setStep('too small');
    }
    await send(WHAT, upload(typed.picked!, cut), {
      failure: () => {
        // If she has left the page, the photo waits there.
        if (isStillInView()) forget();
        return failure;
      },
    });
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
          uri={isSending ? undefined : typed.picked}
          shape={square}
          onClose={forget}
          onCut={cutOut}
        />
        <LoadingOverlay visible={isSending} />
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
